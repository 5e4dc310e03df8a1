import { startTransition, useState } from 'react';

import { SearchField, type SearchFieldProps } from '@/client/discovery/listings/SearchField';
import { useI18n } from '@/core/i18n/I18nProvider';

type HomeSearchFieldProps = Required<
  Pick<SearchFieldProps, 'inputRef' | 'open' | 'onOpen' | 'onClear'>
> & { onType: (text: string) => void };

export function HomeSearchField({ onType, onClear, ...field }: HomeSearchFieldProps) {
  const { t } = useI18n();
  const [text, setText] = useState('');

  // The letter shows at once, on a slow phone too; the page answers it as soon as it can.
  const type = (typed: string) => {
    setText(typed);
    startTransition(() => onType(typed));
  };
  const clear = () => {
    setText('');
    onClear();
  };
  return (
    <SearchField
      {...field}
      value={text}
      onChange={type}
      onClear={clear}
      placeholder={t('v4.search')}
    />
  );
}

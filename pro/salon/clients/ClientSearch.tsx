import { startTransition, useState } from 'react';

import { useLang } from '@/pro/kit';
import { Input } from '@/shell/ui';

import { clientsText } from './clientsText';
import { MAX_QUERY } from './filterClients';

export interface ClientSearchProps {
  onFocus: () => void;
  onSearch: (query: string) => void;
}

/** Holds what is typed itself: a letter shows at once, however long the list takes to follow. */
export function ClientSearch({ onFocus, onSearch }: ClientSearchProps) {
  const { lang } = useLang();
  const tx = clientsText(lang);
  const [typed, setTyped] = useState('');
  return (
    <Input
      label={tx.searchLabel}
      placeholder={tx.search}
      role="searchbox"
      returnKeyType="search"
      autoCorrect={false}
      maxLength={MAX_QUERY}
      value={typed}
      onChangeText={(text) => {
        setTyped(text);
        startTransition(() => onSearch(text));
      }}
      onFocus={onFocus}
    />
  );
}

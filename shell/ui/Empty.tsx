import type { ReactNode } from 'react';

import type { IconName } from './Glyph';
import { StatePanel } from './StatePanel';
import { T } from './T';

export interface EmptyProps {
  icon?: IconName;
  title: string;
  body?: string;
  action?: ReactNode;
}

export function Empty({ icon = 'file-tray-outline', title, body, action }: EmptyProps) {
  return (
    <StatePanel icon={icon}>
      <T variant="heading" center>
        {title}
      </T>
      {body ? (
        <T color="textMuted" center>
          {body}
        </T>
      ) : null}
      {action}
    </StatePanel>
  );
}

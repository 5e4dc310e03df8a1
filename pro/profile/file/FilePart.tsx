import type { ReactNode } from 'react';

import { Disclosure, Panel } from '@/pro/kit';

import { ValidatedRow } from './ValidatedRow';

export interface FilePartProps {
  title: string;
  subtitle: string;
  /** Within the panel of a verified profile. */
  row: boolean;
  children: ReactNode;
}

/** A form of the file. What is typed belongs above it: closed, it forgets. */
export const FilePart = ({ row, children, ...texts }: FilePartProps) =>
  row ? (
    <ValidatedRow edit {...texts}>
      {children}
    </ValidatedRow>
  ) : (
    <Panel>
      <Disclosure initiallyOpen {...texts}>
        {children}
      </Disclosure>
    </Panel>
  );

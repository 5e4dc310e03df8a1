/**
 * Finds the rows of a table by one of their fields without reading the whole table. It follows
 * rows that are added or removed by itself; after changing the field of a stored row, `forget`.
 */
export class RowIndex<Row> {
  private groups = new Map<string, Row[]>();
  private table: readonly Row[] = [];
  private count = 0;
  private last: Row | undefined;

  constructor(
    private readonly readTable: () => readonly Row[],
    private readonly keyOf: (row: Row) => string,
  ) {}

  /** In the table's order. */
  get(key: string): readonly Row[] {
    this.follow();
    return this.groups.get(key) ?? [];
  }

  forget(): void {
    this.table = [];
  }

  private follow(): void {
    const table = this.readTable();
    // Had a row been removed or put before others, another one would stand here.
    const onlyGrew = table === this.table && table[this.count - 1] === this.last;
    if (!onlyGrew) {
      this.groups = new Map();
      this.count = 0;
      this.table = table;
    }
    for (; this.count < table.length; this.count++) {
      const row = table[this.count] as Row;
      const key = this.keyOf(row);
      const group = this.groups.get(key);
      if (group) group.push(row);
      else this.groups.set(key, [row]);
    }
    this.last = table[this.count - 1];
  }
}

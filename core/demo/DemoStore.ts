export class DemoStore {
  constructor(now: Date | number = Date.now()) {
    this.createdAt = Number(now);
  }

  readonly createdAt: number;
}

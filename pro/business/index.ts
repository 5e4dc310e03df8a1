/** What other subjects use of this one. */
export { AvailabilityScreen } from './hours/AvailabilityScreen';
export { CashScreen } from './money/CashScreen';
export { EarningsScreen } from './money/EarningsScreen';
export { AssistantScreen } from './insights/AssistantScreen';
export { StatsScreen } from './insights/StatsScreen';

export { LiquidOverlay } from './LiquidOverlay';
export { liquidSwitch, type LiquidDirection } from './liquidSwitch';
export { liquidReady } from './runLiquid';

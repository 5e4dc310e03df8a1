export { LateLiquidOverlay as LiquidOverlay } from './LateLiquidOverlay';
export { liquidSwitch, type LiquidDirection } from './liquidSwitch';
export { liquidReady } from './runLiquid';

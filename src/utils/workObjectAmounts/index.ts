export { calculateWorkObjectSecondaryAmount, toPercentage } from "./workObjectAmounts";

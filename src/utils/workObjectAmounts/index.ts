export { calculateWorkObjectSecondaryAmount, sumOf, toPercentage } from "./workObjectAmounts";

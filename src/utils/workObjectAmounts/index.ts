export {
	calculateWorkObjectSecondaryAmount,
	roundParts,
	sumAmounts,
	toPercentage,
} from "./workObjectAmounts";

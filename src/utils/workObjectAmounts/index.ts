export {
	calculateWorkObjectSecondaryAmount,
	roundParts,
	sumOf,
	toPercentage,
} from "./workObjectAmounts";

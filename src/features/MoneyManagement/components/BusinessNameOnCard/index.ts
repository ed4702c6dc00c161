export {
	BusinessNameOnCard,
	replaceApostrophes,
	useBusinessNameOnCardValidations,
} from "./BusinessNameOnCard";

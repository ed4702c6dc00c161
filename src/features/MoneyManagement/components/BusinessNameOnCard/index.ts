export {
	BusinessNameOnCard,
	printableBusinessName,
	useBusinessNameOnCardValidations,
} from "./BusinessNameOnCard";

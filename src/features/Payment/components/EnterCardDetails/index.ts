export {
	type CardFormData,
	type CardFormHandle,
	EnterCardDetails,
	emptyCardForm,
} from "./EnterCardDetails";

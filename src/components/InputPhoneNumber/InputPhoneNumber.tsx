import { InputText, type InputTextProps } from "@/tessaline";
import { formatPhoneText, readPhoneText } from "./phoneText";

const phoneTransform = { input: formatPhoneText, output: readPhoneText };

/** A phone number in the local format. A different `transform` can change how it is stored. */
export const InputPhoneNumber = (props: InputTextProps) => (
	<InputText
		keyboard="phone-pad"
		autoComplete="tel"
		textContentType="telephoneNumber"
		autoCorrect={false}
		transform={phoneTransform}
		{...props}
	/>
);

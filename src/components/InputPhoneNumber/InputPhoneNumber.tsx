import { InputText, type InputTextProps } from "@/tessaline";

/** A phone number. `transform` tells how it is shown and how it is stored; as typed, without one. */
export const InputPhoneNumber = (props: InputTextProps) => (
	<InputText
		keyboard="phone-pad"
		autoComplete="tel"
		textContentType="telephoneNumber"
		autoCorrect={false}
		{...props}
	/>
);

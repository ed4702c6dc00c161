import type { InputTextProps } from "../InputText";

export interface InputPasswordProps extends InputTextProps {
	/** Shows a button that reveals the text. */
	usePrivacyEye?: boolean;
}

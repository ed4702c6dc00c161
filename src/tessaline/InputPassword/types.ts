import type { InputTextProps } from "../InputText";

export interface InputPasswordProps extends InputTextProps {
	/** The button that shows what was typed. */
	usePrivacyEye?: boolean;
}

import { useState } from "react";
import { mergeRules } from "../fields";
import { InputText } from "../InputText";
import { useTessalineI18n } from "../i18n";
import type { InputPasswordProps } from "./types";

/** A password field. The eye at its end shows and hides the text. */
export function InputPassword({ usePrivacyEye = true, validations, ...props }: InputPasswordProps) {
	const { t } = useTessalineI18n();
	const [isHidden, setIsHidden] = useState(true);
	return (
		<InputText
			textContentType="password"
			{...props}
			keyboard="default"
			autoCapitalize="none"
			autoCorrect={false}
			clearable="never"
			secureTextEntry={isHidden}
			suffix={
				usePrivacyEye
					? {
							icon: isHidden ? "eye" : "eyeCrossed",
							accessibilityLabel: t(isHidden ? "InputPassword.show" : "InputPassword.hide"),
							onPress: () => setIsHidden((hidden) => !hidden),
						}
					: undefined
			}
			validations={mergeRules(
				{ required: { value: true, message: t("InputPassword.enterPassword") } },
				validations,
			)}
		/>
	);
}

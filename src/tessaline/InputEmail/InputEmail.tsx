import { mergeRules } from "../fields";
import { InputText } from "../InputText";
import { useTessalineI18n } from "../i18n";
import type { InputEmailProps } from "./types";

const LOCAL_PART = "[a-zA-Z0-9!#$%&'*+/=?^_{|}~`-]+";
const DOMAIN_LABEL = "[a-zA-Z0-9](?:[a-zA-Z0-9-]*[a-zA-Z0-9])?";

/** Matches a single address without any text around it. */
const EMAIL_PATTERN = new RegExp(
	`^${LOCAL_PART}(?:\\.${LOCAL_PART})*@(?:${DOMAIN_LABEL}\\.)+${DOMAIN_LABEL}$`,
);

export const isEmailAddress = (text: string): boolean => EMAIL_PATTERN.test(text);

export function InputEmail({ validations, ...props }: InputEmailProps) {
	const { t } = useTessalineI18n();
	return (
		<InputText
			autoCapitalize="none"
			autoCorrect={false}
			keyboard="email-address"
			{...props}
			validations={mergeRules(
				{ pattern: { value: EMAIL_PATTERN, message: t("InputEmail.enterEmail") } },
				validations,
			)}
		/>
	);
}

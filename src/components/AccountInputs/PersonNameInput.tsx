import { useIntl } from "react-intl";
import { commonMessages } from "@/intl";
import { InputText } from "@/tessaline";
import { isPersonName } from "@/utils/nameRules";
import { useRiskTracking } from "./useRiskTracking";

interface Props {
	/** The name of the form's field. */
	name: string;
	placeholder?: string;
	testID?: string;
}

/** The name of the person who creates an account. The same validation rule applies everywhere. */
export function PersonNameInput({ name, placeholder, testID }: Props) {
	const { formatMessage } = useIntl();
	const { focusHandlers, textHandlers } = useRiskTracking("name");
	return (
		<InputText
			name={name}
			placeholder={placeholder ?? formatMessage(commonMessages.inputName)}
			textContentType="name"
			autoComplete="name"
			autoCapitalize="sentences"
			testID={testID}
			validations={{
				required: formatMessage(commonMessages.nameRequired),
				validate: (text: string) => isPersonName(text) || formatMessage(commonMessages.nameInvalid),
			}}
			{...focusHandlers}
			{...textHandlers}
		/>
	);
}

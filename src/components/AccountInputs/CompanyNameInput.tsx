import { InputText } from "@/tessaline";
import { isCompanyName } from "@/utils/nameRules";
import { useRiskTracking } from "./useRiskTracking";

interface Props {
	placeholder: string;
	/** The error for a missing or invalid name. */
	invalidNameError: string;
}

/** The company's name, for a new account. */
export function CompanyNameInput({ placeholder, invalidNameError }: Props) {
	const { focusHandlers, textHandlers } = useRiskTracking("companyName");
	return (
		<InputText
			name="companyName"
			placeholder={placeholder}
			textContentType="name"
			autoCapitalize="sentences"
			testID="SignUpCompanyName"
			validations={{
				required: invalidNameError,
				validate: (text: string) => isCompanyName(text) || invalidNameError,
			}}
			{...focusHandlers}
			{...textHandlers}
		/>
	);
}

import { InputText } from "@/tessaline";
import { isCompanyName } from "@/utils/nameRules";
import { useRiskTracking } from "./useRiskTracking";

interface Props {
	placeholder: string;
	/** Said while there is no name, or one that no company has. */
	required: string;
}

/** The name of the company that an account is made for. */
export function CompanyNameInput({ placeholder, required }: Props) {
	const { reportsFocus, reportsText } = useRiskTracking("companyName");
	return (
		<InputText
			name="companyName"
			placeholder={placeholder}
			textContentType="name"
			autoCapitalize="sentences"
			testID="SignUpCompanyName"
			validations={{ required, validate: (text: string) => isCompanyName(text) || required }}
			{...reportsFocus}
			{...reportsText}
		/>
	);
}

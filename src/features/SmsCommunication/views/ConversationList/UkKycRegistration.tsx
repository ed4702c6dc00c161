import { Banner } from "@/tessaline";
import { openExternalUrl } from "@/utils/openExternalUrl";
import type { UkKycRegistrationProps } from "./useUkKycRegistrationProps";

export function UkKycRegistration({ banner }: UkKycRegistrationProps) {
	if (!banner) return null;
	const { type, message, action } = banner;
	return (
		<Banner
			type={type}
			text={message}
			action={
				action && { label: action.label, onPress: () => void openExternalUrl({ url: action.url }) }
			}
		/>
	);
}

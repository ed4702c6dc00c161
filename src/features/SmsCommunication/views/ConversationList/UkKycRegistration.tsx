import { Banner } from "@/tessaline";
import { openExternalUrl } from "@/utils/openExternalUrl";
import type { UkKycBanner } from "./useUkKycRegistrationProps";

/** The banner about the registration for texting in the United Kingdom. */
export function UkKycRegistration({ banner }: { banner: UkKycBanner }) {
	const { type, message, action } = banner;
	const bannerAction = action && {
		label: action.label,
		onPress: () => void openExternalUrl({ url: action.url }),
	};
	return <Banner type={type} text={message} action={bannerAction} />;
}

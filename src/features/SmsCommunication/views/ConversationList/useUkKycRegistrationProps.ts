import { useQuery } from "@apollo/client/react";
import { useIntl } from "react-intl";
import { useAccountContext } from "@/providers/Account";
import { BRISKO_TEXT_MESSAGE_SETTINGS } from "@/utils/links/constants";
import { UK_KYC_REGISTRATION_STATUS_QUERY } from "../../documents/inbox";
import type { UkKycRegistrationStatusQuery } from "../../documents/inbox.generated";
import { useRefetchUntilRegistered } from "../../hooks/useRefetchUntilRegistered";
import { messages } from "./messages";

type RegistrationDetails = NonNullable<
	UkKycRegistrationStatusQuery["commsUkKycRegistrationDetails"]
>;

export interface UkKycBanner {
	type: "notice" | "warning";
	message: string;
	/** Opens a page where the user can continue the registration. */
	action?: { label: string; url: string };
}

const isInReview = ({ registration }: RegistrationDetails) =>
	registration?.status === "PENDING_REVIEW" || registration?.status === "IN_REVIEW";

/** English in every language, since these are the authorities' words. */
function getBannerMessage(details: RegistrationDetails): string {
	const { registrationRequirement, registration } = details;
	if (registrationRequirement === "HARD_BLOCK") return messages.ukKycHardBlock.defaultMessage;
	if (isInReview(details)) return messages.ukKycInReviewMessage.defaultMessage;
	if (registration?.status === "DRAFT" || registration?.status === "TWILIO_REJECTED")
		return messages.ukKycDraftOrRejectedMessage.defaultMessage;
	return messages.ukKycNotStartedMessage.defaultMessage;
}

/** The registration for texting, for accounts in the United Kingdom, and the banner about it. */
export function useUkKycRegistrationProps() {
	const { formatMessage } = useIntl();
	const { account } = useAccountContext();
	const isInUk = account.country === "United Kingdom";
	const query = useQuery(UK_KYC_REGISTRATION_STATUS_QUERY, { skip: !isInUk });
	const details = query.data?.commsUkKycRegistrationDetails;
	const isAcknowledged = Boolean(details?.registration?.acknowledgedAt);
	const refetchIfNeeded = useRefetchUntilRegistered(!isInUk || isAcknowledged, query);

	function getBanner(): UkKycBanner | undefined {
		if (!details || isAcknowledged) return undefined;
		const message = getBannerMessage(details);
		if (isInReview(details)) return { type: "notice", message };
		const action = {
			label: formatMessage(messages.ukKycAction),
			url: BRISKO_TEXT_MESSAGE_SETTINGS,
		};
		return { type: "warning", message, action };
	}
	return {
		refetchIfNeeded,
		registrationRequirement: details?.registrationRequirement,
		banner: getBanner(),
	};
}

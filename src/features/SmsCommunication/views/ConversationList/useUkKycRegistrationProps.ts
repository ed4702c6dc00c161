import { useQuery } from "@apollo/client/react";
import { useIntl } from "react-intl";
import { useAccountContext } from "@/providers/Account";
import { BRISKO_TEXT_MESSAGE_SETTINGS } from "@/utils/links/constants";
import { UK_KYC_REGISTRATION_STATUS_QUERY } from "../../documents/inbox";
import type { UkKycRegistrationStatusQuery } from "../../documents/inbox.generated";
import { useRefetchUntil } from "../../hooks/useRefetchUntil";
import { messages } from "./messages";

type Details = NonNullable<UkKycRegistrationStatusQuery["commsUkKycRegistrationDetails"]>;

const isInReview = ({ registration }: Details) =>
	registration?.status === "PENDING_REVIEW" || registration?.status === "IN_REVIEW";

/** English in every language, since these are the authorities' words. */
function getBannerMessage(details: Details): string {
	const { registrationRequirement, registration } = details;
	if (registrationRequirement === "HARD_BLOCK") return messages.ukKycHardBlock.defaultMessage;
	if (isInReview(details)) return messages.ukKycInReviewMessage.defaultMessage;
	const needsAttention =
		registration?.status === "DRAFT" || registration?.status === "TWILIO_REJECTED";
	return messages[needsAttention ? "ukKycDraftOrRejectedMessage" : "ukKycNotStartedMessage"]
		.defaultMessage;
}

/** The banner about the registration for texting, for accounts in the United Kingdom. */
export function useUkKycRegistrationProps() {
	const { formatMessage } = useIntl();
	const isInUk = useAccountContext().account.country === "United Kingdom";
	const query = useQuery(UK_KYC_REGISTRATION_STATUS_QUERY, { skip: !isInUk });
	const details = query.data?.commsUkKycRegistrationDetails;
	const isDone = !isInUk || Boolean(details?.registration?.acknowledgedAt);
	const refetchIfNeeded = useRefetchUntil(isDone, query);
	if (!details) return { refetchIfNeeded };
	const isNotice = isInReview(details);
	return {
		refetchIfNeeded,
		registrationRequirement: details.registrationRequirement,
		banner: details.registration?.acknowledgedAt
			? undefined
			: {
					type: isNotice ? ("notice" as const) : ("warning" as const),
					message: getBannerMessage(details),
					action: isNotice
						? undefined
						: { label: formatMessage(messages.ukKycAction), url: BRISKO_TEXT_MESSAGE_SETTINGS },
				},
	};
}

export type UkKycRegistrationProps = ReturnType<typeof useUkKycRegistrationProps>;

/*
 * Chooses at most one banner for the top of the home screen. All sources are queried in each
 * render, and the order of the returns sets the priority: a failed update, then a requested
 * account deletion, then a message about payments.
 */
import { useIntl } from "react-intl";
import {
	BriskoPaymentsTopBanner,
	IDENTITY_VERIFICATION_GLOBAL_MESSAGE_ID,
	SECURE_DOCUMENT_REQUEST_GLOBAL_MESSAGE_ID,
	useBPayGlobalMessagesQuery,
} from "@/components/BriskoPaymentsTopBanner";
import { DeleteAccountBanner, useAccountDeletionRequest } from "@/components/DeleteAccountBanner";
import { useRefetchOnFocus } from "@/hooks/useRefetchOnFocus";
import { useShouldShowBriskoPayments } from "@/hooks/useShouldShowBriskoPayments";
import { Banner } from "@/tessaline";
import { useKeepHeight } from "../../context";
import { messages } from "./messages";

/** Messages that are shown even if payments aren't offered to the business. */
const ALWAYS_VISIBLE_MESSAGE_IDS = [
	IDENTITY_VERIFICATION_GLOBAL_MESSAGE_ID,
	SECURE_DOCUMENT_REQUEST_GLOBAL_MESSAGE_ID,
];

/** The most important notice of the day, if there is any. */
export function TopBanner({ updateError }: { updateError: boolean }) {
	const { formatMessage } = useIntl();
	const accountDeletion = useAccountDeletionRequest();
	const { shouldShowBriskoPaymentsBanner } = useShouldShowBriskoPayments();
	// If the payments banner may be shown, each message id passes. Otherwise only the two ids
	// above do.
	const { getGlobalBannerMessages, visibleBannerProps, loading } = useBPayGlobalMessagesQuery(
		(id) => shouldShowBriskoPaymentsBanner || ALWAYS_VISIBLE_MESSAGE_IDS.includes(id),
	);
	const bannerProps = visibleBannerProps();
	// True while a first answer is pending. Data that is already there ends the wait, even if it
	// is being loaded again.
	useKeepHeight((accountDeletion.loading && !accountDeletion.data) || (loading && !bannerProps));
	useRefetchOnFocus({ refetch: getGlobalBannerMessages, hasResult: !loading });

	// The returns stand below the hooks, which have to run in each render.
	if (updateError) return <Banner type="error" text={formatMessage(messages.updateError)} />;
	if (accountDeletion.data?.accountDeletionRequest?.requestedAt) return <DeleteAccountBanner />;
	return bannerProps ? <BriskoPaymentsTopBanner {...bannerProps} /> : null;
}

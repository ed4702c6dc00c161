import { useCongratulation } from "@/components/CongratulationOverlay";
import { NavigationHeader } from "@/components/NavigationHeader";
import { ClientContactOptions, getClientPhones } from "@/features/Client";
import { CallToActionName } from "@/hooks/useCallToAction";
import { useHardwareBackButton } from "@/hooks/useHardwareBackButton";
import { useRecordScreen } from "@/hooks/useRecordScreen";
import { useQuotePermissions } from "@/modules/CreateSources";
import { type ParamsOf, useParams } from "@/navigation/routes";
import { useQuoteQuery } from "../../hooks";
import { FirstQuoteOverlay } from "./FirstQuoteOverlay";
import { QuoteView } from "./QuoteView";
import { usePushNotificationRefetch } from "./usePushNotificationRefetch";

/** Loads the parts of the quote that the user may see. */
export function QuoteViewLoader() {
	const {
		quoteId = "",
		screen,
		pushNotificationType,
		shouldDisplaySaveOverlay = false,
		showSampleResendOverlay,
	}: Partial<ParamsOf<"QuoteView">> = useParams("QuoteView");
	const query = useQuoteQuery(quoteId);
	const view = useRecordScreen({ id: quoteId, record: query.data?.quote, ...query });
	const quote = view.record;
	const { notesPermissions } = useQuotePermissions();
	useHardwareBackButton();
	usePushNotificationRefetch({ pushNotificationType, refetch: query.refetch });
	const congratulation = useCongratulation(
		CallToActionName.FIRST_QUOTE_CREATION_BPAY_DISCOVER_CARD_CTA,
		"Quote Create Flow",
		shouldDisplaySaveOverlay,
	);

	return (
		<>
			<NavigationHeader
				action={<ClientContactOptions clientNumbers={getClientPhones(quote?.client.phones)} />}
			/>
			<QuoteView
				quoteId={quoteId}
				view={view}
				screen={screen}
				notePermissions={notesPermissions}
				showSampleResendOverlay={showSampleResendOverlay}
			/>
			{quote && congratulation.shouldCongratulate ? (
				<FirstQuoteOverlay
					quote={quote}
					onShown={congratulation.setShown}
					onDiscover={congratulation.trackCTAClicked}
				/>
			) : null}
		</>
	);
}

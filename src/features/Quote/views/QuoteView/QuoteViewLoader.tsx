import { type RouteProp, useFocusEffect, useRoute } from "@react-navigation/native";
import { useCallback } from "react";
import { NavigationHeader } from "@/components/NavigationHeader";
import { ClientContactOptions, getClientPhones } from "@/features/Client";
import { CallToActionName, useCallToAction } from "@/hooks/useCallToAction";
import { useHardwareBackButton } from "@/hooks/useHardwareBackButton";
import { useRecordScreen } from "@/hooks/useRecordScreen";
import { useQuotePermissions } from "@/modules/CreateSources";
import type { RouteParams } from "@/navigation/routes";
import { useQuoteQuery } from "../../hooks";
import { QuoteView } from "./QuoteView";
import { useMobileBPayDiscoverCardSplit } from "./useMobileBPayDiscoverCardSplit";
import { usePushNotificationRefetch } from "./usePushNotificationRefetch";

/** Fetches the quote, with what the person may see of it. */
export function QuoteViewLoader() {
	const { params } = useRoute<RouteProp<{ QuoteView: RouteParams["QuoteView"] }, "QuoteView">>();
	const { quoteId = "", screen, pushNotificationType, ...shown } = params ?? {};
	const query = useQuoteQuery(quoteId);
	const view = useRecordScreen({ id: quoteId, record: query.data?.quote, ...query });
	const quote = view.record;
	const { notesPermissions } = useQuotePermissions();
	useHardwareBackButton();
	usePushNotificationRefetch({ pushNotificationType, refetch: query.refetch });
	const congratulation = useFirstQuote(Boolean(shown.shouldDisplaySaveOverlay));

	return (
		<>
			<NavigationHeader
				action={<ClientContactOptions clientNumbers={getClientPhones(quote?.client.phones)} />}
			/>
			<QuoteView
				quoteId={quoteId}
				quote={quote}
				screen={screen}
				loading={view.isLoading}
				problem={view.problem}
				refetch={view.refetch}
				notePermissions={notesPermissions}
				showSampleResendOverlay={shown.showSampleResendOverlay}
				isFirstQuote={congratulation.isDue}
				onFirstQuoteShown={congratulation.setShown}
				tabNavAnimationEnabled={view.tabNavAnimationEnabled}
				isDeleting={view.isDeleting}
			/>
		</>
	);
}

/** Only a quote that was just saved may be the first: nobody else asks the service about it. */
function useFirstQuote(isNew: boolean) {
	const { inMobileBPayDiscoverCardSplit } = useMobileBPayDiscoverCardSplit();
	const { shouldShow, setShown, fetchCTAData } = useCallToAction(
		CallToActionName.FIRST_QUOTE_CREATION_BPAY_DISCOVER_CARD_CTA,
		"Quote Create Flow",
	);
	const mayShow = isNew && inMobileBPayDiscoverCardSplit;
	useFocusEffect(
		useCallback(() => {
			if (mayShow) void fetchCTAData();
		}, [mayShow, fetchCTAData]),
	);
	return { isDue: mayShow && shouldShow, setShown };
}

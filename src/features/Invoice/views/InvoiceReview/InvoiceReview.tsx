import { useFocusEffect, useNavigation } from "@react-navigation/native";
import { useCallback, useEffect, useLayoutEffect, useMemo, useRef } from "react";
import { useIntl } from "react-intl";
import { BottomBarLayout } from "@/components/BottomBarLayout";
import { useBuildHeaderOptions } from "@/components/NavigationHeader";
import { EmailTypes, SmsMessageTemplate } from "@/graphql/enums";
import {
	reviewMessages as messages,
	PortelloReview,
	ReviewTip,
	SendButtons,
	useTrackReview,
} from "@/modules/PortelloReview";
import {
	navigateBack,
	open,
	SEND_BY_EMAIL_ROUTE,
	SEND_BY_SMS_ROUTE,
	useParams,
} from "@/navigation/routes";
import { useAuthorize } from "@/providers/Authorization";
import { encodedId } from "@/utils/encodedId";
import { useLatest } from "@/utils/useLatest";
import { useInvoicePreviewQuery } from "../../components/InvoiceActions";

/** A preview of the client's view of the invoice, before it is sent. */
export function InvoiceReview() {
	const { formatMessage } = useIntl();
	const navigation = useNavigation();
	const { can } = useAuthorize();
	const { id, clientId, propertyIds, preloadedPreviewUrl } = useParams("InvoiceReview");
	const { data, loading, error } = useInvoicePreviewQuery(id);
	const trackReview = useTrackReview("invoice");
	const title = formatMessage(messages.invoiceReviewTitle);
	const headerOverrides = useMemo(() => ({ title }), [title]);
	const headerOptions = useBuildHeaderOptions({ overrides: headerOverrides });
	useLayoutEffect(() => navigation.setOptions(headerOptions), [navigation, headerOptions]);

	const latestTrackReviewRef = useLatest(trackReview);
	useEffect(
		() =>
			navigation.addListener("beforeRemove", ({ data: { action } }) => {
				if (action.type === "GO_BACK")
					latestTrackReviewRef.current("Navigated back from invoice preview");
			}),
		[navigation],
	);
	// Closes the preview when the user comes back from sending.
	const wasFocusedRef = useRef(false);
	useFocusEffect(
		useCallback(() => {
			if (wasFocusedRef.current) navigateBack();
			wasFocusedRef.current = true;
		}, []),
	);

	const previewUrl = data?.invoice?.previewUrl ?? preloadedPreviewUrl;
	const messageParams = {
		attachmentId: encodedId(id),
		clientId: encodedId(clientId),
		propertyIds,
	};
	const sendByEmail = () => {
		trackReview("Viewed email create");
		open(SEND_BY_EMAIL_ROUTE, {
			...messageParams,
			emailType: EmailTypes.INVOICE_SENT,
			workflowObjectId: messageParams.attachmentId,
		});
	};
	const sendBySms = () => {
		trackReview("Viewed text message create");
		open(SEND_BY_SMS_ROUTE, { ...messageParams, messageType: SmsMessageTemplate.INVOICE_SENT });
	};
	return (
		<BottomBarLayout
			barElement={
				<SendButtons
					onPressEmail={sendByEmail}
					onPressSms={can("sendSms") ? sendBySms : undefined}
				/>
			}
		>
			<PortelloReview
				url={previewUrl ?? ""}
				error={Boolean(error) || (!loading && !previewUrl)}
				loading={!previewUrl && loading}
				tip={<ReviewTip of="invoice" />}
			/>
		</BottomBarLayout>
	);
}

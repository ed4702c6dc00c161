import { useMemo } from "react";
import { useIntl } from "react-intl";
import { BottomBarLayout } from "@/components/BottomBarLayout";
import { useModalHeader } from "@/components/NavigationHeader";
import { EmailTypes, SmsMessageTemplate } from "@/graphql/enums";
import {
	reviewMessages as messages,
	PortelloReview,
	ReviewTip,
	SendButtons,
	useTrackReview,
} from "@/modules/PortelloReview";
import { open, SEND_BY_EMAIL_ROUTE, SEND_BY_SMS_ROUTE, useParams } from "@/navigation/routes";
import { useAuthorize } from "@/providers/Authorization";

/** A preview of the client's view of the quote, before it is sent. */
export function QuoteReview() {
	const { formatMessage } = useIntl();
	const { can } = useAuthorize();
	const params = useParams("QuoteReview");
	const { quoteId, clientId, propertyId, previewUrl } = params;
	const trackReview = useTrackReview("quote");
	const title = formatMessage(messages.quoteReviewTitle);
	const overrides = useMemo(() => ({ title }), [title]);
	useModalHeader({
		overrides,
		onClose: () => trackReview("clicked_back_on_preview"),
	});
	const messageParams = {
		attachmentId: quoteId,
		clientId,
		...(propertyId && { propertyIds: [propertyId] }),
	};

	const openEmail = () =>
		open(SEND_BY_EMAIL_ROUTE, {
			...messageParams,
			emailType: EmailTypes.QUOTE_SENT,
			workflowObjectId: quoteId,
		});
	const openSms = () =>
		open(SEND_BY_SMS_ROUTE, { ...messageParams, messageType: SmsMessageTemplate.QUOTE_SENT });

	return (
		<BottomBarLayout
			barElement={
				<SendButtons onPressEmail={openEmail} onPressSms={can("sendSms") ? openSms : undefined} />
			}
		>
			<PortelloReview
				url={previewUrl ?? ""}
				error={!previewUrl}
				loading={false}
				tip={<ReviewTip of="quote" />}
			/>
		</BottomBarLayout>
	);
}

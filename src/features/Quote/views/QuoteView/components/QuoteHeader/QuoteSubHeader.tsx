import { type MessageDescriptor, useIntl } from "react-intl";
import { View } from "react-native";
import { TitledDetail } from "@/components/TitledDetail";
import { QuoteStatusTypeEnum as Status } from "@/graphql/enums";
import { useFormattedDateText } from "@/hooks/useAccountFormats";
import { buildThemedStyles } from "@/tessaline";
import type { Quote } from "../../../../hooks";
import { dateMessages as messages } from "./messages";

interface QuoteDates {
	primaryTitle: MessageDescriptor;
	primaryValue: string;
	secondaryTitle: MessageDescriptor;
	/** Undefined if it hasn't happened yet. */
	secondaryValue?: string | null;
}

const titles: Record<Status, MessageDescriptor> = {
	[Status.DRAFT]: messages.sentAt,
	[Status.AWAITING_RESPONSE]: messages.sentAt,
	[Status.CHANGES_REQUESTED]: messages.changesRequestedAt,
	[Status.APPROVED]: messages.approvedAt,
	[Status.CONVERTED]: messages.convertedAt,
	[Status.ARCHIVED]: messages.archivedAt,
};

/** The date of creation and of the latest change of status. Empty for a status that the app doesn't know. */
export function quoteSubHeaderDates({
	quoteStatus,
	createdAt,
	portelloViewedAt,
	transitionedAt,
}: Pick<Quote, "quoteStatus" | "createdAt" | "portelloViewedAt" | "transitionedAt">):
	| QuoteDates
	| undefined {
	const title = titles[quoteStatus];
	if (!title) return undefined;
	const created = { primaryTitle: messages.createdAt, primaryValue: createdAt };
	if (quoteStatus === Status.DRAFT) return { ...created, secondaryTitle: title };
	const isViewed =
		portelloViewedAt && (!transitionedAt || new Date(portelloViewedAt) > new Date(transitionedAt));
	return quoteStatus === Status.AWAITING_RESPONSE && isViewed
		? { ...created, secondaryTitle: messages.viewedAt, secondaryValue: portelloViewedAt }
		: { ...created, secondaryTitle: title, secondaryValue: transitionedAt };
}

export function QuoteSubHeader({
	primaryTitle,
	primaryValue,
	secondaryTitle,
	secondaryValue,
}: QuoteDates) {
	const styles = useStyles();
	const { formatMessage, locale } = useIntl();
	const formatDate = useFormattedDateText();
	const inWords = (date: string) => formatDate(date, "accountFormat", locale);
	return (
		<View style={styles.dates}>
			<TitledDetail title={formatMessage(primaryTitle)} displayText={inWords(primaryValue)} />
			<TitledDetail
				title={formatMessage(secondaryTitle)}
				displayText={
					secondaryValue ? inWords(secondaryValue) : formatMessage(messages.transitionedToDefault)
				}
			/>
		</View>
	);
}

const useStyles = buildThemedStyles((tokens) => ({
	dates: {
		flexDirection: "row",
		flexWrap: "wrap",
		columnGap: tokens["space-larger"],
		rowGap: tokens["space-small"],
	},
}));

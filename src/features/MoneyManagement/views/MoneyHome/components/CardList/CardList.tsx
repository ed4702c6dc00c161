/*
 * Draws the cards tab as one flat list in which a holder's heading is followed by that holder's
 * cards. mapCardList turns the nested holders into rows, and renderItem picks a component by the
 * row's kind. The action for adding a card is the list's header, so it remains available when
 * there are no rows. Card rows are memoized and take the press handler through a ref, which lets
 * the parent pass a new function without redrawing them.
 */
import { memo } from "react";
import { useIntl } from "react-intl";
import { type ListRenderItem, View } from "react-native";
import { useCurrencyFormat } from "@/hooks/useAccountFormats";
import { useEncodedUserId } from "@/providers/User";
import { buildThemedStyles, PressableRow, Text } from "@/tessaline";
import { useLatest } from "@/utils/useLatest";
import { cardStateOf } from "../../../../cardStatuses";
import { CardStatusLabel, useCardStatusText } from "../../../../components/CardStatusLabel";
import { MoneyCardSVG } from "../../../../components/drawings";
import { type PullGate, PullList, useGateScroll } from "../../../../components/RefreshableWrapper";
import { FLOATING_BUTTON_SPACE_PX } from "../../../../constants";
import type { CardHolder, SpendCard } from "../../../../hooks/useCardListQuery";
import type { EligibleUser } from "../../../../hooks/useUsersEligibleForCardsQuery";
import { AddCard } from "./AddCard";
import { type CardRow, mapCardList } from "./mapCardList";
import { messages } from "./messages";

interface CardListProps {
	usersEligibleForCard: readonly EligibleUser[] | undefined;
	cardHolders: readonly CardHolder[] | undefined;
	onCardPress: (cardId: string) => void;
	isCardIssuingDeepLink: boolean;
	enablePullDown: PullGate;
}

/**
 * Holder and card ids come from different sets, so the kind is part of the key: a holder and a
 * card that both had the id 7 would get "holder 7" and "card 7".
 */
const getRowKey = ({ kind, id }: CardRow) => `${kind} ${id}`;

export function CardList({
	usersEligibleForCard,
	cardHolders,
	onCardPress,
	isCardIssuingDeepLink,
	enablePullDown,
	// The gesture detector around the list adds props of its own.
	...gestureProps
}: CardListProps) {
	const styles = useStyles();
	const currentUserId = useEncodedUserId();
	const rows = mapCardList(cardHolders, currentUserId);
	const onScroll = useGateScroll(enablePullDown);
	// MoneyHome passes a new arrow function on each render. The rows receive this ref instead and
	// read its current value at the time of the press, so their memoization is not defeated.
	const latestOnCardPressRef = useLatest(onCardPress);
	const renderItem: ListRenderItem<CardRow> = ({ item }) =>
		item.kind === "holder" ? (
			<CardHolderHeading {...item} />
		) : (
			<CardListElement
				card={item.card}
				hasTopBorder={item.hasTopBorder}
				onCardPressRef={latestOnCardPressRef}
			/>
		);
	// The gesture props are spread first, so the list's own props win if names clash. Bouncing and
	// overscroll are turned off, which leaves a downward pull at the top to the surrounding
	// gesture.
	return (
		<PullList
			{...gestureProps}
			data={rows}
			keyExtractor={getRowKey}
			renderItem={renderItem}
			ListHeaderComponent={
				<AddCard
					usersEligibleForCard={usersEligibleForCard}
					isCardIssuingDeepLink={isCardIssuingDeepLink}
				/>
			}
			scrollEnabled={rows.length > 0}
			onScroll={onScroll}
			scrollEventThrottle={16}
			bounces={false}
			overScrollMode="never"
			style={styles.list}
			contentContainerStyle={styles.content}
		/>
	);
}

/**
 * The name can be null. For the current user the message then formats as " (You)", and trim
 * removes the leading space.
 */
function CardHolderHeading({ name, isCurrentUser }: Extract<CardRow, { kind: "holder" }>) {
	const { formatMessage } = useIntl();
	const styles = useStyles();
	return (
		<View style={styles.holder}>
			<Text emphasis="strong">
				{isCurrentUser ? formatMessage(messages.you, { name }).trim() : name}
			</Text>
		</View>
	);
}

/**
 * Partial makes a lookup possibly undefined in the types, so the caller has to supply a fallback
 * for intervals that are not listed.
 */
const limitMessageKeys: Partial<Record<string, keyof typeof messages>> = {
	DAILY: "spendingLimitDaily",
	WEEKLY: "spendingLimitWeekly",
	MONTHLY: "spendingLimitMonthly",
	YEARLY: "spendingLimitYearly",
	ALL_TIME: "spendingLimitInterval",
};

type SpendingLimit = NonNullable<SpendCard["spendingLimits"]>[number];

/**
 * The memo comparison is shallow, so a row is redrawn when its card object is replaced, even by
 * one with equal contents.
 */
interface ElementProps {
	card: SpendCard;
	hasTopBorder: boolean;
	onCardPressRef: { current: (cardId: string) => void };
}

/**
 * One pressable card with its name, limit and status. The spoken label joins those same texts and
 * drops the missing ones, so a card without a limit is read as name and status, with no empty
 * pause.
 */
const CardListElement = memo(({ card, hasTopBorder, onCardPressRef }: ElementProps) => {
	const { formatMessage } = useIntl();
	const formatCurrency = useCurrencyFormat();
	const styles = useStyles();
	const getLimitText = (limit: SpendingLimit | undefined): string | undefined => {
		if (!limit) return undefined;
		// WEEKLY gives "Weekly limit: {amount}"; an unlisted interval falls back to the general
		// "Spending limit: {amount}".
		const messageKey = limitMessageKeys[limit.interval] ?? "spendingLimitDefault";
		return formatMessage(messages[messageKey], { amount: formatCurrency(limit.amount) });
	};
	const state = cardStateOf(card.status, card.shippingStatus);
	const statusText = useCardStatusText(state);
	// Just the first limit is shown, even if the card has several; without limits the line is left
	// out.
	const limitText = getLimitText(card.spendingLimits?.[0]);
	const physicalCard = formatMessage(messages.physicalCardCopy);
	// The non-breaking space keeps the dots and the digits on one line. With last4 "1234" the name
	// ends in "•• 1234"; without it, the plain name remains.
	const cardName = card.last4 ? `${physicalCard} ••\u00a0${card.last4}` : physicalCard;
	return (
		<PressableRow
			accessibilityLabel={[cardName, limitText, statusText].filter(Boolean).join(", ")}
			onPress={() => onCardPressRef.current(card.id)}
			style={styles.pressableRow}
		>
			<View style={[styles.row, hasTopBorder && styles.topBorder]}>
				<MoneyCardSVG />
				<View style={styles.texts}>
					<Text>{cardName}</Text>
					{limitText ? (
						<Text level="textSupporting" variation="subdued">
							{limitText}
						</Text>
					) : null}
				</View>
				<CardStatusLabel state={state} />
			</View>
		</PressableRow>
	);
});

/**
 * The bottom padding lets the last card scroll clear of the space set aside for the floating
 * button.
 */
const useStyles = buildThemedStyles((tokens) => ({
	list: { flex: 1 },
	content: { paddingBottom: FLOATING_BUTTON_SPACE_PX },
	holder: {
		marginTop: tokens["space-small"],
		paddingTop: tokens["space-base"],
		paddingHorizontal: tokens["space-base"],
		backgroundColor: tokens["color-surface"],
	},
	pressableRow: { backgroundColor: tokens["color-surface"] },
	row: {
		minHeight: 56,
		flexDirection: "row",
		alignItems: "center",
		gap: tokens["space-slim"],
		marginHorizontal: tokens["space-base"],
		paddingVertical: tokens["space-slim"],
	},
	topBorder: { borderTopWidth: tokens["border-base"], borderTopColor: tokens["color-border"] },
	texts: { flex: 1 },
}));

import { useIntl } from "react-intl";
import { View } from "react-native";
import type { CardStatus } from "@/graphql/enums";
import { MONEY_MANAGEMENT_ACTIVATE_NEW_CARD_ROUTE, open } from "@/navigation/routes";
import { useEncodedUserId } from "@/providers/User";
import { Button, buildThemedStyles, Glimmer } from "@/tessaline";
import { cardStateOf, inShippedState } from "../../cardStatuses";
import { type CardRecord, getCategoryKeys } from "./card";
import { CardActions } from "./components/CardActions";
import { CardHolderInfo } from "./components/CardHolderInfo";
import { CanceledDetails, ProcessingDetails, SentDetails } from "./components/CardStateDetails";
import { CardStatusBannerMessage } from "./components/CardStatusBannerMessage";
import { DisplayBriskoMoneyCard } from "./components/DisplayBriskoMoneyCard";
import { SafeScrollView } from "./components/SafeScrollView";
import { SpendingLimit } from "./components/SpendingLimit";
import { messages } from "./messages";
import type { CardChange } from "./useChangeCard";

interface CardDetailsProps {
	cardId: string;
	cardLast4: string | null;
	cardStatus: CardStatus | null;
	shippingStatus?: string | null;
	/** Loaded later than the fields above, which the list already has. */
	details?: CardRecord;
	isLoading?: boolean;
	updateCardCallBack: (change: CardChange) => Promise<void>;
}

/** A card, its limits, and what to do if it is lost. */
export function CardDetails({
	cardId,
	cardLast4,
	cardStatus,
	shippingStatus,
	details,
	isLoading = false,
	updateCardCallBack,
}: CardDetailsProps) {
	const { formatMessage } = useIntl();
	const styles = useStyles();
	const userId = useEncodedUserId();
	const state = cardStateOf(cardStatus, shippingStatus);
	const isShipped = inShippedState(cardStatus, shippingStatus);
	const hasActions = state !== "CANCELED" && state !== "PROCESSING";
	const holder = details?.cardHolder;
	const isOwnCard = holder?.user?.id === userId;
	const spendingLimit = details?.spendingLimits?.[0];
	return (
		<SafeScrollView
			contentContainerStyle={styles.page}
			ScrollViewFooterComponent={
				isShipped && isOwnCard ? (
					<View style={styles.button}>
						<Button
							label={formatMessage(messages.activateCard)}
							onPress={() => open(MONEY_MANAGEMENT_ACTIVATE_NEW_CARD_ROUTE)}
						/>
					</View>
				) : null
			}
		>
			<View>
				<DisplayBriskoMoneyCard
					cardItemStatus={state}
					cardLast4={cardLast4}
					cardExpMonth={details?.expMonth}
					cardExpYear={details?.expYear}
				/>
				<CardStatusBannerMessage status={state} />
			</View>
			{details ? (
				<>
					<CardHolderInfo cardHolderName={holder?.name} billingAddress={holder?.billingAddress} />
					{isShipped ? (
						<SentDetails shippingAddress={details.shippingAddress} shippingEta={details.eta} />
					) : null}
					{state === "CANCELED" ? (
						<CanceledDetails cancellationDate={details.cancellationDate} />
					) : null}
					{state === "PROCESSING" ? <ProcessingDetails /> : null}
					{hasActions ? <CardActions cardId={cardId} cardStatus={cardStatus} /> : null}
					<SpendingLimit
						spendingLimitAmount={spendingLimit?.amount}
						spendingLimitInterval={spendingLimit?.interval}
						blockedSpendingCategoryKeys={getCategoryKeys(details.blockedSpendCategories)}
						dailyAtmLimitAmount={details.dailyAtmLimitAmount}
						updateCardCallBack={updateCardCallBack}
						cardStatus={cardStatus}
						cardId={cardId}
					/>
				</>
			) : null}
			{isLoading ? (
				<View style={styles.loadingDetails}>
					<Glimmer width="50%" height={24} />
					<Glimmer width="75%" height={16} />
					<Glimmer width="60%" height={16} />
				</View>
			) : null}
		</SafeScrollView>
	);
}

const useStyles = buildThemedStyles((tokens) => ({
	page: { gap: tokens["space-small"] },
	loadingDetails: {
		gap: tokens["space-slim"],
		padding: tokens["space-base"],
		backgroundColor: tokens["color-surface"],
	},
	// Leaves room for the app's floating button.
	button: { padding: tokens["space-base"], paddingRight: 84 },
}));

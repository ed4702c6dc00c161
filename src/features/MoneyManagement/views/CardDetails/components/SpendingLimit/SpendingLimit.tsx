/*
 * Shows a card's limits and lets them be changed if the status permits. One flag,
 * canEditCardLimits, governs the spending limit, the blocked categories and the cash limit. The
 * amount and the categories are saved through updateCardCallBack; ATMWithdrawal isn't given that
 * callback and gets the cardId instead. The amount's sheet is a sibling of its row, and
 * limitOverlayRef connects the two.
 */
import { useApolloClient } from "@apollo/client/react";
import { useRef } from "react";
import { useIntl } from "react-intl";
import { TitledDetail } from "@/components/TitledDetail";
import { CardStatus } from "@/graphql/enums";
import { fetchNewest } from "@/graphql/submit";
import { ActionItem, Card, type ContentOverlayHandle, Divider } from "@/tessaline";
import { mergeListChanges } from "@/utils/mergeListChanges";
import { SpendingCategoriesSelectionInput } from "../../../../components/SpendingCategoriesSelectionInput";
import { useFormattedSpendingLimit } from "../../../../components/SpendingLimitInputs";
import { fetchCard, getCategoryKeys } from "../../card";
import type { CardChange } from "../../useChangeCard";
import { ATMWithdrawal } from "../ATMWithdrawal";
import { SetSpendingLimit } from "../SetSpendingLimit";
import { messages } from "./messages";

/**
 * Canceled and locked cards are refused. A frozen card can be edited, and so can one whose status
 * is null.
 */
const checkCanEditRule = (status: CardStatus | null) => ({
	canEditCardLimits: status !== CardStatus.CANCELED && status !== CardStatus.LOCKED,
});

interface SpendingLimitProps {
	spendingLimitAmount?: number;
	spendingLimitInterval?: string;
	blockedSpendingCategoryKeys: string[];
	dailyAtmLimitAmount?: number | null;
	updateCardCallBack: (change: CardChange) => Promise<void>;
	cardStatus: CardStatus | null;
	cardId: string;
}

/** A card's limits: the amount, the categories and the cash. */
export function SpendingLimit({
	spendingLimitAmount,
	spendingLimitInterval,
	blockedSpendingCategoryKeys,
	dailyAtmLimitAmount,
	updateCardCallBack,
	cardStatus,
	cardId,
}: SpendingLimitProps) {
	const { formatMessage } = useIntl();
	const client = useApolloClient();
	const limitOverlayRef = useRef<ContentOverlayHandle>(null);
	const { canEditCardLimits } = checkCanEditRule(cardStatus);
	const spendingLimitText = useFormattedSpendingLimit(spendingLimitAmount, spendingLimitInterval);

	/** The whole list is sent, so changes that another user has made since are merged in. */
	async function changeCategories(keys: string[], previousKeys: string[]) {
		// Read at the moment of saving, because the keys on the screen may be out of date by then.
		// If the fetch rejects, nothing is sent and the caller gets the rejection.
		const card = await fetchNewest(() => fetchCard(client, cardId));
		const newestKeys = getCategoryKeys(card.blockedSpendCategories);
		// Say the user saw [a] and chose [a, b] while another user added c. Sending [a, b] would
		// unblock c; merging the user's own change into the newest list keeps a, b and c blocked.
		await updateCardCallBack({
			blockedSpendingCategories: mergeListChanges(newestKeys, previousKeys, keys),
		});
	}
	// On a card that can't be edited, the row gets no onPress, so it can't open the sheet.
	return (
		<Card>
			<ActionItem
				actionIconAlignment="center"
				onPress={canEditCardLimits ? () => limitOverlayRef.current?.open() : undefined}
				testID="spendingLimitActionItem"
			>
				<TitledDetail
					title={formatMessage(messages.spendingLimitTitle)}
					displayText={spendingLimitText}
				/>
			</ActionItem>
			<Divider />
			<SpendingCategoriesSelectionInput
				record={cardId}
				isEditable={canEditCardLimits}
				blockedSpendingCategoryKeys={blockedSpendingCategoryKeys}
				onChangeBlockedSpendingCategoryKeys={changeCategories}
			/>
			<Divider />
			<ATMWithdrawal
				canEditAtmLimit={canEditCardLimits}
				dailyAtmLimitAmount={dailyAtmLimitAmount}
				cardId={cardId}
			/>
			<SetSpendingLimit
				spendingLimitAmount={spendingLimitAmount}
				spendingLimitInterval={spendingLimitInterval}
				contentOverlayRef={limitOverlayRef}
				updateCardCallBack={updateCardCallBack}
			/>
		</Card>
	);
}

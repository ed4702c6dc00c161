import { gql } from "@apollo/client";
import { useApolloClient, useMutation } from "@apollo/client/react";
import { useCallback } from "react";
import { apolloFormSubmitPromise, sendOnce } from "@/graphql/submit";
import { useLatest } from "@/utils/useLatest";
import { type CardRecord, fetchCard, getCategoryKeys } from "./card";
import type {
	MoneyManagementCardUpdateDocument,
	MoneyManagementCardUpdateMutationVariables,
	MoneyManagementUpdateCardStatusDocument,
	MoneyManagementUpdateCardStatusMutationVariables,
} from "./useChangeCard.generated";

type CardUpdate = MoneyManagementCardUpdateMutationVariables["input"];
type StatusUpdate = MoneyManagementUpdateCardStatusMutationVariables["input"];
/** Changes only one of these fields at a time. */
export type CardChange = Omit<CardUpdate, "cardId">;

interface ConfirmableChange<Input> {
	send: (input: Input) => Promise<unknown>;
	/** Whether the card already has the change. */
	isApplied: (card: CardRecord, input: Input) => boolean;
}

/**
 * Changes a card. Repeating it is harmless, but the user must know whether a stolen card is frozen. So if the
 * response is lost, the card is refetched until it shows the change, or the change can no longer arrive.
 */
function useConfirmedChange<Input extends { cardId: string }>(change: ConfirmableChange<Input>) {
	const client = useApolloClient();
	const latestChangeRef = useLatest(change);
	return useCallback(
		async (input: Input): Promise<void> => {
			const { send, isApplied } = latestChangeRef.current;
			const checkIfApplied = async () => {
				const card = await fetchCard(client, input.cardId);
				return card && isApplied(card, input);
			};
			await sendOnce(() => send(input), checkIfApplied);
		},
		[client],
	);
}

const UPDATE_MONEY_MANAGEMENT_CARD: MoneyManagementCardUpdateDocument = gql`
	mutation MoneyManagementCardUpdate($input: CardUpdateInput!) {
		data: moneyManagementCardUpdate(input: $input) {
			card {
				id
				spendingLimits {
					amount
					interval
				}
				blockedSpendCategories {
					key
				}
				dailyAtmLimitAmount
			}
			userErrors {
				message
				path
			}
		}
	}
`;

function isUpdateApplied(card: CardRecord, update: CardUpdate): boolean {
	const newLimit = update.spendingLimits?.[0];
	const currentLimit = card.spendingLimits?.[0];
	if (newLimit && newLimit.amount !== currentLimit?.amount) return false;
	if (newLimit && newLimit.interval !== currentLimit?.interval) return false;

	const newBlockedKeys = update.blockedSpendingCategories;
	if (newBlockedKeys) {
		const currentBlockedKeys = new Set(getCategoryKeys(card.blockedSpendCategories));
		if (newBlockedKeys.length !== currentBlockedKeys.size) return false;
		if (!newBlockedKeys.every((key) => currentBlockedKeys.has(key))) return false;
	}

	const { dailyAtmLimit } = update;
	return dailyAtmLimit == null || dailyAtmLimit === card.dailyAtmLimitAmount;
}

/** Changes a card's limits. Rejects with a `FormSubmitError`. */
export function useUpdateMoneyManagementCard() {
	const [updateCard] = useMutation(UPDATE_MONEY_MANAGEMENT_CARD);
	const handleUpdateCard = useConfirmedChange<CardUpdate>({
		send: (input) => apolloFormSubmitPromise(() => updateCard({ variables: { input } })),
		isApplied: isUpdateApplied,
	});
	return { handleUpdateCard };
}

const UPDATE_CARD_STATUS: MoneyManagementUpdateCardStatusDocument = gql`
	mutation MoneyManagementUpdateCardStatus($input: UpdateCardStatusInput!) {
		data: moneyManagementUpdateCardStatus(input: $input) {
			card {
				id
				status
			}
			userErrors {
				message
				path
			}
		}
	}
`;

/** Freezes or unfreezes a card. Rejects with a `FormSubmitError`. */
export function useMoneyManagementUpdateCardStatusMutation() {
	const [updateStatus] = useMutation(UPDATE_CARD_STATUS);
	const handleUpdateCardStatus = useConfirmedChange<StatusUpdate>({
		send: (input) => apolloFormSubmitPromise(() => updateStatus({ variables: { input } })),
		isApplied: (card, { status }) => card.status === status,
	});
	return { handleUpdateCardStatus };
}

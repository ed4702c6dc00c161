import { gql } from "@apollo/client";
import { useApolloClient, useMutation } from "@apollo/client/react";
import { useCallback } from "react";
import { apolloFormSubmitPromise, sendOnce } from "@/graphql/submit";
import { useLatest } from "@/utils/useLatest";
import { type CardRecord, keysOf, readCard } from "./card";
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

interface Change<Input> {
	send: (input: Input) => Promise<unknown>;
	/** Whether the card already has the change. */
	holds: (card: CardRecord, input: Input) => boolean;
}

/**
 * Changes a card. Repeating it is harmless, but the user must know whether a stolen card is frozen. So if the
 * answer is lost, the card is refetched until it shows the change, or the change can no longer arrive.
 */
function useChange<Input extends { cardId: string }>({ send, holds }: Change<Input>) {
	const client = useApolloClient();
	const latest = useLatest({ send, holds });
	return useCallback(
		async (input: Input): Promise<void> => {
			const { send, holds } = latest.current;
			await sendOnce(
				() => send(input),
				async () => {
					const card = await readCard(client, input.cardId);
					return card && holds(card, input);
				},
			);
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

function hasChanged(card: CardRecord, wanted: CardUpdate): boolean {
	const limit = [wanted.spendingLimits ?? []].flat()[0];
	const [held] = card.spendingLimits ?? [];
	if (limit && (limit.amount !== held?.amount || limit.interval !== held.interval)) return false;
	if (wanted.blockedSpendingCategories) {
		const keys = [wanted.blockedSpendingCategories].flat();
		const blocked = new Set(keysOf(card.blockedSpendCategories));
		if (keys.length !== blocked.size || !keys.every((key) => blocked.has(key))) return false;
	}
	const { dailyAtmLimit } = wanted;
	return dailyAtmLimit == null || dailyAtmLimit === card.dailyAtmLimitAmount;
}

/** Changes a card's limits. Rejects with a `FormSubmitError`. */
export function useUpdateMoneyManagementCard() {
	const [update] = useMutation(UPDATE_MONEY_MANAGEMENT_CARD);
	const handleUpdateCard = useChange<CardUpdate>({
		send: (input) => apolloFormSubmitPromise(() => update({ variables: { input } })),
		holds: hasChanged,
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
	const [update] = useMutation(UPDATE_CARD_STATUS);
	const handleUpdateCardStatus = useChange<StatusUpdate>({
		send: (input) => apolloFormSubmitPromise(() => update({ variables: { input } })),
		holds: (card, { status }) => card.status === status,
	});
	return { handleUpdateCardStatus };
}

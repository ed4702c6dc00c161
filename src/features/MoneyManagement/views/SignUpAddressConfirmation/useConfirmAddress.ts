import { attemptsOnPhone, useSaveOnce } from "@/hooks/useSaveOnce";
import { useMoneyManagementContext } from "../../context";
import {
	type NewCard,
	useCreateCardHolderAndIssueCard,
} from "../../hooks/useCreateCardHolderAndIssueCard";
import { useMoneyManagementLocalStorage } from "../../hooks/useMoneyManagementLocalStorage";
import {
	type AccountUpdate,
	useUpdateMoneyManagementAccount,
} from "../../hooks/useUpdateMoneyManagementAccount";

/**
 * Completes the application: saves the business's name for its cards, issues the owner's first card, and
 * refetches the status, which opens the next screen. Each card is shipped, so every attempt first checks
 * whether there is one.
 */
export function useConfirmAddress() {
	const { refetchMoneyAccount } = useMoneyManagementContext();
	const { handleUpdateAccount } = useUpdateMoneyManagementAccount();
	const { handleCreateCardHolderAndIssueCard } = useCreateCardHolderAndIssueCard();
	const { setShouldShowWelcome } = useMoneyManagementLocalStorage();
	const fetchHasCard = async () => {
		const { onboardingChecks } = await refetchMoneyAccount();
		return onboardingChecks.shouldSkipCardConfirmation;
	};
	// Ignores the details when it compares attempts: there is only one first card.
	const issueCard = useSaveOnce<NewCard, unknown>(
		{
			save: handleCreateCardHolderAndIssueCard,
			findSaved: fetchHasCard,
		},
		attemptsOnPhone("firstCard", () => ({})),
	);

	return async (account: AccountUpdate, card: NewCard): Promise<void> => {
		const hasCard = await fetchHasCard();
		if (!hasCard) {
			await handleUpdateAccount(account);
			await issueCard(card);
			await refetchMoneyAccount();
		}
		setShouldShowWelcome(true);
	};
}

import { useIsMounted } from "@/hooks/useIsMounted";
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
 * Ends the application: the business's name for its cards, the owner's first card, and a look at how things
 * stand, which brings the next screen. Each card is shipped, so every attempt looks first whether there is
 * one already.
 */
export function useConfirmAddress() {
	const { refetchMoneyAccount } = useMoneyManagementContext();
	const { handleUpdateAccount } = useUpdateMoneyManagementAccount();
	const { handleCreateCardHolderAndIssueCard } = useCreateCardHolderAndIssueCard();
	const { setShouldShowWelcome } = useMoneyManagementLocalStorage();
	const hasCard = async () =>
		(await refetchMoneyAccount()).onboardingChecks.shouldSkipCardConfirmation;
	// There is one first card, whatever was corrected since.
	const issueCard = useSaveOnce<NewCard, unknown>(
		{
			save: handleCreateCardHolderAndIssueCard,
			findSaved: hasCard,
			isWanted: useIsMounted(),
		},
		attemptsOnPhone("firstCard", () => ({})),
	);

	return async (account: AccountUpdate, card: NewCard): Promise<void> => {
		if (!(await hasCard())) {
			await handleUpdateAccount(account);
			await issueCard(card);
			await refetchMoneyAccount();
		}
		setShouldShowWelcome(true);
	};
}

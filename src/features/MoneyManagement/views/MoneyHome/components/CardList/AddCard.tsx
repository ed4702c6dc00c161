/*
 * Shows the "Add card" action and the sheet for choosing who gets the card; choosing a team member
 * opens the issue route with that person's id. The sheet opens by a press or, after a card link,
 * by itself through the same ref.
 */
import { useRef } from "react";
import { useIntl } from "react-intl";
import { MONEY_MANAGEMENT_ISSUE_CARD_ROUTE, open } from "@/navigation/routes";
import { ActionItem, Card, type ContentOverlayHandle } from "@/tessaline";
import {
	SelectTeamMemberOverlay,
	useMapTeamMemberList,
} from "../../../../components/SelectTeamMemberOverlay";
import { useSetMoneyManagementStore } from "../../../../context";
import type { EligibleUser } from "../../../../hooks/useUsersEligibleForCardsQuery";
import { useDelayedRunWhileFocused } from "../../useDelayedRunWhileFocused";
import { messages } from "./messages";

interface AddCardProps {
	usersEligibleForCard: readonly EligibleUser[] | undefined;
	/** A link has asked for a new card: the sheet then opens automatically, once. */
	isCardIssuingDeepLink: boolean;
}

export function AddCard({ usersEligibleForCard, isCardIssuingDeepLink }: AddCardProps) {
	const { formatMessage } = useIntl();
	const overlayRef = useRef<ContentOverlayHandle>(null);
	const setStore = useSetMoneyManagementStore();
	// Called before the early return below, like the other hooks, to keep their order stable.
	const users = useMapTeamMemberList(
		({ id }) => open(MONEY_MANAGEMENT_ISSUE_CARD_ROUTE, { userId: id }),
		overlayRef,
		usersEligibleForCard,
	);
	// Resetting the flag in the store is what limits this to one opening: the selector in
	// MoneyHomeLoader then yields false, and that value comes back here as the prop.
	useDelayedRunWhileFocused(isCardIssuingDeepLink, () => {
		overlayRef.current?.open();
		setStore((state) => ({ ...state, isCardIssuingDeepLink: undefined }));
	});
	// Without anyone eligible, or while the list is undefined, there is nobody to choose, so
	// neither action nor sheet is rendered.
	if (!users?.length) return null;
	return (
		<>
			<Card>
				<ActionItem
					title={formatMessage(messages.addCardAction)}
					icon="payment"
					iconColor="greyBlueDark"
					actionIcon="add"
					onPress={() => overlayRef.current?.open()}
				/>
			</Card>
			<SelectTeamMemberOverlay overlayRef={overlayRef} users={users} />
		</>
	);
}

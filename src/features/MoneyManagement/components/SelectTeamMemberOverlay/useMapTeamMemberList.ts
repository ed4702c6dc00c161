import type { RefObject } from "react";
import type { ContentOverlayHandle } from "@/tessaline";
import { titleCase } from "@/utils/format";
import type { EligibleUser } from "../../hooks/useUsersEligibleForCardsQuery";

/** The rows of the sheet. A press closes the sheet before it calls `onSelect`. */
export const useMapTeamMemberList = (
	onSelect: (user: EligibleUser) => void,
	overlayRef: RefObject<ContentOverlayHandle | null>,
	users: readonly EligibleUser[] | undefined,
) =>
	users?.map((user) => ({
		id: user.id,
		testID: `user-id-${user.id}`,
		primaryText: titleCase(user.name?.full ?? ""),
		onPress: () => {
			overlayRef.current?.close();
			onSelect(user);
		},
	}));

/*
 * Shows the selected team member as a card that opens a list to choose from. The form field
 * supplies the selected id and the error, while a choice in the list is reported through
 * `onSelect`.
 */
import { useRef } from "react";
import { useIntl } from "react-intl";
import { TitledDetail } from "@/components/TitledDetail";
import { ActionItem, type ContentOverlayHandle, ErrorMessageWrapper, FormField } from "@/tessaline";
import { titleCase } from "@/utils/format";
import {
	SelectTeamMemberOverlay,
	useMapTeamMemberList,
} from "../../../../components/SelectTeamMemberOverlay";
import type { EligibleUser } from "../../../../hooks/useUsersEligibleForCardsQuery";
import { messages } from "./messages";

interface TeamMemberSelectorProps {
	name: string;
	usersEligibleForCard?: readonly EligibleUser[];
	/**
	 * Must store the id in the form itself, since the field's own `onChange` isn't used here.
	 */
	onSelect: (user: EligibleUser) => void;
}

export function TeamMemberSelector({
	name,
	usersEligibleForCard,
	onSelect,
}: TeamMemberSelectorProps) {
	const { formatMessage } = useIntl();
	// Shared by the card, which opens the overlay, and the list mapping, which receives it along
	// with `onSelect`.
	const overlayRef = useRef<ContentOverlayHandle>(null);
	const users = useMapTeamMemberList(onSelect, overlayRef, usersEligibleForCard);
	return (
		<FormField name={name} validations={{ required: formatMessage(messages.teamMemberRequired) }}>
			{({ value }, error) => {
				// Undefined while the team is loading, or if the id isn't in it.
				const selectedName = usersEligibleForCard?.find(({ id }) => id === value)?.name?.full;
				return (
					<ErrorMessageWrapper message={error?.message} wrapFor="card">
						<ActionItem actionIconAlignment="center" onPress={() => overlayRef.current?.open()}>
							<TitledDetail
								title={formatMessage(messages.teamMemberTitle)}
								displayText={titleCase(selectedName ?? "") || " "}
							/>
						</ActionItem>
						<SelectTeamMemberOverlay overlayRef={overlayRef} users={users ?? []} />
					</ErrorMessageWrapper>
				);
			}}
		</FormField>
	);
}

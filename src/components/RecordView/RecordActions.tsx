import type { ReactNode } from "react";
import { type MessageDescriptor, useIntl } from "react-intl";
import { View } from "react-native";
import { ButtonGroup, type IconName } from "@/tessaline";
import { useHiddenAction } from "./RecordView";

export interface RecordActionLook {
	icon: IconName;
	destructive?: boolean;
	/** It takes back what is done, which is no next step: its button shows that it is done. */
	takesBack?: boolean;
	worksOffline?: boolean;
}

interface RecordActionsProps<Action extends string> {
	/** The next step first. */
	actions: readonly Action[];
	/** Those with a button of their own; the others stand behind "more". */
	buttons: readonly Action[];
	texts: Record<Action, MessageDescriptor>;
	looks: Record<Action, RecordActionLook>;
	handlers: Record<Action, () => unknown>;
	/** What the service is doing for a press. */
	running: Partial<Record<Action, boolean>>;
	/** What the actions ask or open. */
	children?: ReactNode;
}

/** What the person may do next with a record of this status. */
export function RecordActions<Action extends string>({
	actions,
	buttons,
	texts,
	looks,
	handlers,
	running,
	children,
}: RecordActionsProps<Action>) {
	const { formatMessage } = useIntl();
	const isHidden = (Object.keys(running) as Action[]).some(
		(action) => running[action] && !buttons.includes(action),
	);
	useHiddenAction(isHidden);
	if (actions.length === 0) return null;

	const nextStep = buttons.find((action) => !looks[action].takesBack);
	const others = actions.filter((action) => !buttons.includes(action));
	const common = (action: Action) => {
		const label: MessageDescriptor = texts[action];
		return {
			label: formatMessage(label),
			onPress: () => void handlers[action](),
			allowTapWhenOffline: looks[action].worksOffline,
		};
	};
	return (
		<View>
			<ButtonGroup showCancelInBottomSheet>
				{buttons.map((action) => (
					<ButtonGroup.PrimaryAction
						{...common(action)}
						key={action}
						icon={looks[action].takesBack ? looks[action].icon : undefined}
						buttonType={action === nextStep ? "primary" : "secondary"}
						loading={running[action]}
					/>
				))}
				{others.map((action) => (
					<ButtonGroup.SecondaryAction
						{...common(action)}
						key={action}
						icon={looks[action].icon}
						destructive={looks[action].destructive}
					/>
				))}
			</ButtonGroup>
			{children}
		</View>
	);
}

import type { ReactNode } from "react";
import { type MessageDescriptor, useIntl } from "react-intl";
import { View } from "react-native";
import { ButtonGroup, type IconName } from "@/tessaline";
import { useHiddenAction } from "./RecordView";

export interface RecordActionLook {
	icon: IconName;
	destructive?: boolean;
	/** The action undoes a completed step. Its button shows that the step is done. */
	takesBack?: boolean;
	worksOffline?: boolean;
}

interface RecordActionsProps<Action extends string> {
	/** The next step comes first. */
	actions: readonly Action[];
	/** The actions with a button of their own; the others are behind "more". */
	buttons: readonly Action[];
	texts: Record<Action, MessageDescriptor>;
	looks: Record<Action, RecordActionLook>;
	handlers: Record<Action, () => unknown>;
	/** The actions that are running. */
	running: Partial<Record<Action, boolean>>;
	/** The dialogs and sheets that the actions open. */
	children?: ReactNode;
}

/** The actions for a record, depending on its status. */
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

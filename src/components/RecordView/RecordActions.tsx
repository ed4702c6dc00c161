import type { ReactNode } from "react";
import { type MessageDescriptor, useIntl } from "react-intl";
import { View } from "react-native";
import { ButtonGroup, type IconName } from "@/tessaline";
import { useShowHiddenAction } from "./RecordView";

export interface RecordActionOptions {
	icon: IconName;
	destructive?: boolean;
	/** The action undoes a completed step. Its button shows that the step is done. */
	undoesStep?: boolean;
	worksOffline?: boolean;
}

interface RecordActionsProps<Action extends string> {
	/** The next step comes first. */
	actions: readonly Action[];
	/** The actions with a button of their own; the others are behind "more". */
	buttons: readonly Action[];
	texts: Record<Action, MessageDescriptor>;
	options: Record<Action, RecordActionOptions>;
	handlers: Record<Action, () => unknown>;
	/** The actions that are running. */
	runningActions: Partial<Record<Action, boolean>>;
	/** The dialogs and sheets that the actions open. */
	children?: ReactNode;
}

/** The actions for a record, depending on its status. */
export function RecordActions<Action extends string>({
	actions,
	buttons,
	texts,
	options,
	handlers,
	runningActions,
	children,
}: RecordActionsProps<Action>) {
	const { formatMessage } = useIntl();
	const isHiddenActionRunning = (Object.keys(runningActions) as Action[]).some(
		(action) => runningActions[action] && !buttons.includes(action),
	);
	useShowHiddenAction(isHiddenActionRunning);
	if (actions.length === 0) return null;

	const nextStep = buttons.find((action) => !options[action].undoesStep);
	const otherActions = actions.filter((action) => !buttons.includes(action));
	const getButtonProps = (action: Action) => {
		const label: MessageDescriptor = texts[action];
		return {
			label: formatMessage(label),
			onPress: () => void handlers[action](),
			allowTapWhenOffline: options[action].worksOffline,
		};
	};
	return (
		<View>
			<ButtonGroup showCancelInBottomSheet>
				{buttons.map((action) => (
					<ButtonGroup.PrimaryAction
						{...getButtonProps(action)}
						key={action}
						icon={options[action].undoesStep ? options[action].icon : undefined}
						buttonType={action === nextStep ? "primary" : "secondary"}
						loading={runningActions[action]}
					/>
				))}
				{otherActions.map((action) => (
					<ButtonGroup.SecondaryAction
						{...getButtonProps(action)}
						key={action}
						icon={options[action].icon}
						destructive={options[action].destructive}
					/>
				))}
			</ButtonGroup>
			{children}
		</View>
	);
}

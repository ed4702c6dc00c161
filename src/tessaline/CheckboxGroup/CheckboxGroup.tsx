import { Children, cloneElement, isValidElement, type ReactElement, type ReactNode } from "react";
import { View } from "react-native";
import { Checkbox, type CheckboxProps } from "../Checkbox";
import { useFieldValue, useFormController } from "../fields";
import { buildThemedStyles } from "../theme";
import type { CheckboxGroupProps, CheckboxGroupValue } from "./types";

type Box = ReactElement<CheckboxProps & { name: string }>;

const useStyles = buildThemedStyles((tokens) => ({
	group: { width: "100%" },
	children: { paddingLeft: tokens["space-large"] },
}));

const isBox = (child: ReactNode): child is Box =>
	isValidElement<CheckboxProps>(child) && Boolean(child.props.name);

/** Checkboxes with a common value, which contains their states by name. */
export function CheckboxGroup({
	children,
	name,
	label,
	value,
	onChange,
	disabled,
}: CheckboxGroupProps) {
	const styles = useStyles();
	const { field } = useFormController({ name, value });
	const current = useFieldValue<CheckboxGroupValue | undefined>(field, value);

	const elements = Children.toArray(children);
	const boxes = elements.filter(isBox);
	const ticked = Object.fromEntries(
		boxes.map(({ props }) => [
			props.name,
			current?.childrenChecked?.[props.name] ?? props.checked ?? props.defaultChecked ?? false,
		]),
	);
	const areAllTicked = boxes.length > 0 && boxes.every(({ props }) => ticked[props.name]);

	const change = (changed: Record<string, boolean>) => {
		const childrenChecked = { ...current?.childrenChecked, ...ticked, ...changed };
		const next: CheckboxGroupValue = { ...current, childrenChecked };
		if (label) next.parentChecked = boxes.every(({ props }) => childrenChecked[props.name]);
		onChange?.(next);
		field.onChange(next);
	};

	return (
		<View style={styles.group}>
			{label ? (
				<Checkbox
					label={label}
					checked={areAllTicked}
					isPartlyChecked={Object.values(ticked).some(Boolean)}
					disabled={disabled}
					onChange={(all) =>
						change(Object.fromEntries(boxes.map(({ props }) => [props.name, all])))
					}
				/>
			) : null}
			<View style={label ? styles.children : undefined}>
				{elements.map((child) =>
					isBox(child)
						? cloneElement<CheckboxProps>(child, {
								// The group holds the state, so the checkbox must not register as a form field.
								name: undefined,
								checked: ticked[child.props.name],
								disabled: disabled || child.props.disabled,
								onChange: (isTicked) => {
									child.props.onChange?.(isTicked);
									change({ [child.props.name]: isTicked });
								},
							})
						: child,
				)}
			</View>
		</View>
	);
}

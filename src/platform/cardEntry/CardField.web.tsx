import { type ComponentProps, useEffect, useRef, useState } from "react";
import { View } from "react-native";
import { useLatest } from "@/utils/useLatest";
import { outside, takeStep } from "../outside";
import { putInField } from "./cardEntry.web";
import { groupExpiry, groupNumber, readTyped, type Typed } from "./testCards.web";
import type { CardFieldProps } from "./types";

declare module "../outside" {
	interface Questions {
		"does the card field begin?": boolean;
	}
}

const empty: Typed = { number: "", expiry: "", code: "" };

/** Simulates the processor's field. Takes printed test numbers only. */
export function CardField({ onCardChange, look, style, ...field }: CardFieldProps) {
	const [typed, setTyped] = useState(empty);
	const latest = useLatest(onCardChange);
	const expiry = useRef<HTMLInputElement>(null);
	const code = useRef<HTMLInputElement>(null);
	const card = readTyped(typed);
	const change = (part: Partial<Typed>) => {
		const next = { ...typed, ...part };
		const read = readTyped(next);
		setTyped(next);
		putInField(read);
		latest.current(read);
		if (part.number && read.validNumber === "Valid") expiry.current?.focus();
		if (part.expiry && read.validExpiryDate === "Valid") code.current?.focus();
	};
	useEffect(() => () => putInField(undefined), []);
	const tellUnavailable = useLatest(field.onUnavailable);
	const [isReady, setIsReady] = useState(false);
	useEffect(() => {
		void takeStep(0.5)
			.then(() => outside.ask("does the card field begin?", true))
			.then((isThere) => (isThere ? setIsReady(true) : tellUnavailable.current?.()));
	}, []);

	const part = (name: string, verdict: string): ComponentProps<"input"> => ({
		"aria-label": `${field.accessibilityLabel}: ${name}`,
		"aria-invalid": verdict === "Invalid",
		placeholder: name,
		inputMode: "numeric",
		autoComplete: "off",
		style: {
			minWidth: 0,
			border: 0,
			outline: "none",
			padding: 0,
			background: "transparent",
			color: verdict === "Invalid" ? look.errorColor : look.textColor,
			fontSize: look.fontSize,
			fontFamily: look.fontFamily,
		},
	});
	if (!isReady) return <View style={style} />;
	const wide = part("4242 4242 4242 4242", card.validNumber);
	return (
		<View
			style={[{ backgroundColor: look.backgroundColor }, style]}
			onFocus={field.onFocus}
			onBlur={field.onBlur}
		>
			<div style={{ display: "flex", flex: 1, gap: 8, padding: "0 12px", alignItems: "center" }}>
				<input
					{...wide}
					aria-label={`${field.accessibilityLabel}: number`}
					// biome-ignore lint/a11y/noAutofocus: as the phone's field does when it is asked to
					autoFocus={field.autoFocus}
					style={{ ...wide.style, flex: 1 }}
					value={typed.number}
					onChange={({ target }) => change({ number: groupNumber(target.value) })}
				/>
				<input
					{...part("MM/YY", card.validExpiryDate)}
					ref={expiry}
					size={5}
					value={typed.expiry}
					onChange={({ target }) => change({ expiry: groupExpiry(target.value, typed.expiry) })}
				/>
				<input
					{...part("CVC", card.validCVC)}
					ref={code}
					size={4}
					value={typed.code}
					onChange={({ target }) => change({ code: target.value.replace(/\D/g, "").slice(0, 4) })}
				/>
			</div>
		</View>
	);
}

import { type ComponentProps, useEffect, useRef, useState } from "react";
import { View } from "react-native";
import { useLatest } from "@/utils/useLatest";
import { outside, simulateStep } from "../outside";
import { setCardInField } from "./cardEntry.web";
import { checkTypedCard, formatCardNumber, formatExpiry, type TypedCard } from "./testCards.web";
import type { CardFieldProps } from "./types";

declare module "../outside" {
	interface Questions {
		"does the card field begin?": boolean;
	}
}

const empty: TypedCard = { number: "", expiry: "", code: "" };

/** Simulates the processor's field. Takes printed test numbers only. */
export function CardField({ onCardChange, appearance, style, ...field }: CardFieldProps) {
	const [typed, setTyped] = useState(empty);
	const latest = useLatest(onCardChange);
	const expiry = useRef<HTMLInputElement>(null);
	const code = useRef<HTMLInputElement>(null);
	const card = checkTypedCard(typed);
	const change = (part: Partial<TypedCard>) => {
		const next = { ...typed, ...part };
		const read = checkTypedCard(next);
		setTyped(next);
		setCardInField(read);
		latest.current(read);
		if (part.number && read.validNumber === "Valid") expiry.current?.focus();
		if (part.expiry && read.validExpiryDate === "Valid") code.current?.focus();
	};
	useEffect(() => () => setCardInField(undefined), []);
	const tellUnavailable = useLatest(field.onUnavailable);
	const [isReady, setIsReady] = useState(false);
	useEffect(() => {
		void simulateStep(0.5)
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
			color: verdict === "Invalid" ? appearance.errorColor : appearance.textColor,
			fontSize: appearance.fontSize,
			fontFamily: appearance.fontFamily,
		},
	});
	if (!isReady) return <View style={style} />;
	const wide = part("4242 4242 4242 4242", card.validNumber);
	return (
		<View
			style={[{ backgroundColor: appearance.backgroundColor }, style]}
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
					onChange={({ target }) => change({ number: formatCardNumber(target.value) })}
				/>
				<input
					{...part("MM/YY", card.validExpiryDate)}
					ref={expiry}
					size={5}
					value={typed.expiry}
					onChange={({ target }) => change({ expiry: formatExpiry(target.value, typed.expiry) })}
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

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

const emptyCard: TypedCard = { number: "", expiry: "", code: "" };

/** Simulates the processor's field. Takes printed test numbers only. */
export function CardField({
	onCardChange,
	onUnavailable,
	onFocus,
	onBlur,
	accessibilityLabel,
	autoFocus,
	appearance,
	style,
}: CardFieldProps) {
	const isReady = useSimulatedLoading(onUnavailable);
	const [typedCard, setTypedCard] = useState(emptyCard);
	const expiryRef = useRef<HTMLInputElement>(null);
	const codeRef = useRef<HTMLInputElement>(null);
	useEffect(() => () => setCardInField(undefined), []);

	const changeCard = (changes: Partial<TypedCard>) => {
		const newTypedCard = { ...typedCard, ...changes };
		const newCard = checkTypedCard(newTypedCard);
		setTypedCard(newTypedCard);
		setCardInField(newCard);
		onCardChange(newCard);
		if (changes.number && newCard.validNumber === "Valid") expiryRef.current?.focus();
		if (changes.expiry && newCard.validExpiryDate === "Valid") codeRef.current?.focus();
	};

	if (!isReady) return <View style={style} />;
	const card = checkTypedCard(typedCard);
	return (
		<View
			style={[{ backgroundColor: appearance.backgroundColor }, style]}
			onFocus={onFocus}
			onBlur={onBlur}
		>
			<div style={{ display: "flex", flex: 1, gap: 8, padding: "0 12px", alignItems: "center" }}>
				<CardInput
					appearance={appearance}
					isInvalid={card.validNumber === "Invalid"}
					aria-label={`${accessibilityLabel}: number`}
					placeholder="4242 4242 4242 4242"
					isWide
					autoFocus={autoFocus}
					value={typedCard.number}
					onChange={({ target }) => changeCard({ number: formatCardNumber(target.value) })}
				/>
				<CardInput
					appearance={appearance}
					isInvalid={card.validExpiryDate === "Invalid"}
					aria-label={`${accessibilityLabel}: MM/YY`}
					placeholder="MM/YY"
					ref={expiryRef}
					size={5}
					value={typedCard.expiry}
					onChange={({ target }) =>
						changeCard({ expiry: formatExpiry(target.value, typedCard.expiry) })
					}
				/>
				<CardInput
					appearance={appearance}
					isInvalid={card.validCVC === "Invalid"}
					aria-label={`${accessibilityLabel}: CVC`}
					placeholder="CVC"
					ref={codeRef}
					size={4}
					value={typedCard.code}
					onChange={({ target }) =>
						changeCard({ code: target.value.replace(/\D/g, "").slice(0, 4) })
					}
				/>
			</div>
		</View>
	);
}

/** Whether the processor's library has loaded. `onUnavailable` is called if that fails. */
function useSimulatedLoading(onUnavailable: CardFieldProps["onUnavailable"]): boolean {
	const [isReady, setIsReady] = useState(false);
	const latestOnUnavailable = useLatest(onUnavailable);
	useEffect(() => {
		const load = async () => {
			await simulateStep(0.5);
			const hasLoaded = await outside.ask("does the card field begin?", true);
			if (hasLoaded) setIsReady(true);
			else latestOnUnavailable.current?.();
		};
		load().catch(() => latestOnUnavailable.current?.());
	}, []);
	return isReady;
}

interface CardInputProps extends ComponentProps<"input"> {
	appearance: CardFieldProps["appearance"];
	isInvalid: boolean;
	/** Takes the space that the other inputs leave. */
	isWide?: boolean;
}

function CardInput({ appearance, isInvalid, isWide, ...inputProps }: CardInputProps) {
	return (
		<input
			{...inputProps}
			aria-invalid={isInvalid}
			inputMode="numeric"
			autoComplete="off"
			style={{
				flex: isWide ? 1 : undefined,
				minWidth: 0,
				border: 0,
				outline: "none",
				padding: 0,
				background: "transparent",
				color: isInvalid ? appearance.errorColor : appearance.textColor,
				fontSize: appearance.fontSize,
				fontFamily: appearance.fontFamily,
			}}
		/>
	);
}

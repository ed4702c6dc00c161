import type { AlertButton } from "./types";

interface AlertDialog {
	title: string;
	message?: string;
	buttons: AlertButton[];
	onButtonPress: (button: AlertButton) => void;
	/** Given only if a press outside may close the dialog. */
	onDismiss?: () => void;
}

const dialogStyle = `border:0; padding:24px 18px 18px; border-radius:20px; width:min(320px, calc(100vw - 36px));
	box-sizing:border-box; max-height:calc(100vh - 48px); overflow:auto; background:#fff; color:#101d16;
	font:400 17px/24px inter-regular, system-ui, sans-serif; overflow-wrap:anywhere;`;
const buttonStyle = `display:block; width:100%; min-height:48px; margin-top:8px; padding:8px 12px; border:0;
	border-radius:10px; font:17px/24px inter-bold, system-ui, sans-serif; cursor:pointer;`;
const buttonColours = {
	default: "background:#00703c; color:#fff;",
	cancel: "background:#e3eae5; color:#101d16;",
	destructive: "background:#fbe8e5; color:#b3160f;",
};

/**
 * A dialog in the browser's top layer, above everything the app draws. The browser itself keeps the focus
 * inside. Returns a function that removes it.
 */
export function showAlertDialog({
	title,
	message,
	buttons,
	onButtonPress,
	onDismiss,
}: AlertDialog): () => void {
	const dialog = document.createElement("dialog");
	dialog.setAttribute("role", "alertdialog");
	dialog.setAttribute("aria-label", title);
	dialog.style.cssText = dialogStyle;
	// Exempts the dialog when a sheet makes everything else on the page inert.
	dialog.dataset.onTop = "";

	const backdropStyle = dialog.appendChild(document.createElement("style"));
	backdropStyle.textContent =
		"dialog[role=alertdialog]::backdrop { background: rgba(11, 19, 15, 0.5); }";
	const heading = dialog.appendChild(document.createElement("div"));
	heading.textContent = title;
	heading.style.cssText = "font:19px/26px inter-bold, system-ui, sans-serif; margin-bottom:8px;";
	if (message) {
		const messageElement = dialog.appendChild(document.createElement("div"));
		messageElement.textContent = message;
		messageElement.id = `alert-${Math.random().toString(36).slice(2)}`;
		messageElement.style.cssText = "white-space:pre-line; margin-bottom:18px;";
		dialog.setAttribute("aria-describedby", messageElement.id);
	}
	// "Cancel" comes last, whatever order the phones use.
	const cancelButtons = buttons.filter(({ style }) => style === "cancel");
	const otherButtons = buttons.filter(({ style }) => style !== "cancel");
	for (const button of [...otherButtons, ...cancelButtons]) {
		const buttonElement = dialog.appendChild(document.createElement("button"));
		buttonElement.type = "button";
		buttonElement.textContent = button.text;
		buttonElement.style.cssText = buttonStyle + buttonColours[button.style ?? "default"];
		buttonElement.onclick = () => onButtonPress(button);
	}

	// A second Escape closes the dialog although `cancel` is prevented, unless the key event is prevented too.
	dialog.addEventListener("keydown", (event) => {
		event.stopPropagation();
		if (event.key !== "Escape") return;
		event.preventDefault();
		onDismiss?.();
	});
	dialog.addEventListener("cancel", (event) => {
		event.preventDefault();
		onDismiss?.();
	});
	dialog.addEventListener("click", (event) => {
		if (event.target === dialog) onDismiss?.();
	});

	document.body.appendChild(dialog);
	dialog.showModal();
	return () => {
		// Gives the focus back.
		dialog.close();
		dialog.remove();
	};
}

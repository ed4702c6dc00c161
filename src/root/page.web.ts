import { fonts } from "./fonts";

/** Texts stay invisible until their font has loaded, instead of being drawn twice. */
export function declareFonts(): void {
	const style = document.head.appendChild(document.createElement("style"));
	style.textContent = Object.entries(fonts)
		.map(
			([name, file]) =>
				`@font-face { font-family: "${name}"; src: url("${file}"); font-display: block; }`,
		)
		.join("\n");
}

/** Wider than a phone, and not already within the frame below. */
export const isWideWindow = (): boolean => window.top === window && window.innerWidth > 600;

/** In a wide window, shows the app in a frame of a phone's size, so that it measures what a phone would. */
export function drawPhoneFrame(): void {
	const frame = document.createElement("iframe");
	frame.src = location.href;
	frame.title = document.title;
	frame.allow = "camera; microphone; clipboard-write; geolocation";
	frame.style.cssText = `width:390px; height:min(844px, 100vh); border:0; background:#fff;
		box-shadow:0 0 0 1px #ccd6cf, 0 12px 40px rgba(11, 19, 15, 0.12);`;
	document.body.style.cssText = `margin:0; height:100vh; display:flex; align-items:center;
		justify-content:center; background:#dce3de;`;
	document.getElementById("root")?.remove();
	document.body.appendChild(frame);
}

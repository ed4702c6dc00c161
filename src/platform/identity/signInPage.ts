import type { IdentityCredentials } from "./types";

export interface Login {
	login: string;
	/** Absent for "google-oauth2" and "apple", which check the user themselves. */
	password?: string;
	connection?: string;
}

interface SignInPage {
	message?: string;
	hint?: string;
	onlyPassword: boolean;
}

const dialogStyle = `border:0; padding:24px 18px; border-radius:20px; width:min(320px, calc(100vw - 36px));
	box-sizing:border-box; background:#fff; color:#101d16; font:400 17px/24px inter-regular, system-ui;`;
const fieldStyle = `display:block; width:100%; box-sizing:border-box; min-height:48px; margin:8px 0; padding:0 12px;
	border:1px solid #5d7066; border-radius:10px; font:inherit;`;

/** Simulates the identity provider's page. Undefined if it is closed. */
export function showSignInPage(
	{ message, hint = "", onlyPassword }: SignInPage,
	signIn: (login: Login) => Promise<IdentityCredentials | undefined>,
): Promise<IdentityCredentials | undefined> {
	const dialog = document.createElement("dialog");
	dialog.setAttribute("aria-label", "Identity provider");
	dialog.style.cssText = dialogStyle;
	dialog.innerHTML = `<form>
		<strong>Identity provider (simulated)</strong>
		<p role="status" style="margin:8px 0"></p>
		<input name="login" type="email" placeholder="E-mail address" required autocomplete="username" style="${fieldStyle}">
		<input name="password" type="password" placeholder="Password" autocomplete="current-password" style="${fieldStyle}">
		<button value="Users" style="${fieldStyle}">Continue</button>
		${onlyPassword ? "" : `<button value="google-oauth2" style="${fieldStyle}">Continue with Google</button>`}
		<button value="" type="button" style="${fieldStyle}">Cancel</button>
	</form>`;
	const form = dialog.querySelector("form") as HTMLFormElement;
	const status = dialog.querySelector("[role=status]") as HTMLElement;
	const [loginInput, passwordInput] = dialog.querySelectorAll("input");
	status.textContent = message ?? "";
	if (loginInput) loginInput.value = hint;
	document.body.append(dialog);
	dialog.showModal();

	return new Promise((resolve, reject) => {
		const close = (credentials?: IdentityCredentials) => {
			dialog.remove();
			resolve(credentials);
		};
		dialog.addEventListener("cancel", () => close());
		(dialog.querySelector("button[type=button]") as HTMLElement).onclick = () => close();
		form.onsubmit = async (event) => {
			event.preventDefault();
			const connection = (event.submitter as HTMLButtonElement | null)?.value || "Users";
			try {
				const credentials = await signIn({
					login: loginInput?.value ?? "",
					password: passwordInput?.value ?? "",
					connection,
				});
				if (credentials) close(credentials);
				else status.textContent = "Wrong e-mail address or password.";
			} catch (error) {
				dialog.remove();
				reject(error);
			}
		};
	});
}

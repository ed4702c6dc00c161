/** For lazily loaded screens, unlike `index.ts`, which is loaded when the app starts. */
export { Greeting } from "./components/Greeting";
export { prepareFirstHome } from "./prepareFirstHome";

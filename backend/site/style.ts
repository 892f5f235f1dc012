/** Looks like the app around it. */
export const style = `
@font-face { font-family: Figtree; src: url(/site/fonts/figtree/400Regular/Figtree_400Regular.ttf); }
@font-face { font-family: Figtree; font-weight: 700; src: url(/site/fonts/figtree/700Bold/Figtree_700Bold.ttf); }
@font-face { font-family: Barlow; src: url(/site/fonts/barlow-condensed/500Medium/BarlowCondensed_500Medium.ttf); }
* { box-sizing: border-box; }
body { margin: 0; background: #f7f3f2; color: #343434; font: 16px/24px Figtree, system-ui, sans-serif; }
header { padding: 14px; background: #fff; text-align: center; }
.in-app header { display: none; }
header svg { display: block; margin: auto; width: 130px; height: 32px; }
main { max-width: 640px; margin: auto; padding: 24px 16px 8px; }
h1 { margin: 0 0 12px; color: #53284f; font: 36px/38px Barlow, sans-serif; text-transform: uppercase; }
h2, h3 { margin: 24px 0 4px; font-size: 16px; line-height: 22px; }
h3 { margin: 0; }
p { margin: 0 0 8px; }
.greeting { color: #911885; font-weight: 700; }
.lead { margin-bottom: 20px; font-size: 18px; line-height: 26px; }
.hero { display: block; width: 100%; max-height: 260px; object-fit: cover; }
article { display: flex; margin: 12px 0; overflow: hidden; border-radius: 10px; background: #fff;
  box-shadow: 0 2px 8px #34343426; }
article img { width: 112px; min-height: 132px; object-fit: cover; background: #f8eef7; }
article div { flex: 1; padding: 14px; }
article p { color: #666; font-size: 14px; line-height: 20px; }
.button { display: block; width: 100%; margin-top: 12px; padding: 13px 16px; border: 1px solid #911885;
  border-radius: 4px; background: #911885; color: #fff; font: 700 12px/16px Figtree, sans-serif; text-align: center;
  text-decoration: none; text-transform: uppercase; cursor: pointer; }
.button.quiet { background: none; color: #600057; }
.actions { margin: 20px 0; }
.field label { display: block; color: #666; font-size: 12px; white-space: nowrap; }
.field input, .field select { width: 100%; height: 44px; padding: 0 12px; border: 1px solid #a9a9a9; border-radius: 4px;
  background: #fff; color: inherit; font: inherit; outline-color: #911885; }
.field [aria-invalid] { border-color: #d10022; outline-color: #d10022; }
.problem { margin: 4px 0 0; color: #d10022; font-size: 13px; line-height: 17px; }
main > details { padding: 14px 0; border-bottom: 1px solid #e5dee5; }
summary { cursor: pointer; }
main > details summary { font-weight: 700; }
main > details p { margin-top: 8px; }
footer { max-width: 640px; margin: auto; padding: 16px; color: #737373; font-size: 12px; line-height: 18px; }
`;

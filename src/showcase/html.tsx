/*
 * Renders one sample of mixed HTML through `HtmlText` at a fixed width, with two style properties
 * ignored.
 */
import { HtmlText } from '../screens/assistance/kit/html/HtmlText';

/**
 * The first paragraph sets both ignored styles, so either one showing through is easy to notice.
 * The script, the `javascript:` link and the `onclick` would each set the document title to
 * `fait`, so the title tells whether one of them ran.
 */
const html = `
<h2>Vos garanties</h2>
<p style="font-family: Papyrus; line-height: 40px">Un texte avec du <strong>gras</strong>, de l’<em>italique</em>
et <a href="https://exemple.ma/garanties">un lien</a>.</p>
<ul><li>Pharmacie</li><li>Optique</li></ul>
<table>
  <thead><tr><th>Acte</th><th>Remboursement</th></tr></thead>
  <tbody><tr><td>Consultation</td><td>80 %</td></tr><tr><td>Analyses</td><td>90 %</td></tr></tbody>
</table>
<p><a href="tel:0522000000">Appelez-nous</a>, <a href="mailto:aide@exemple.ma">écrivez-nous</a>,
<a href="javascript:document.title='fait'">ou pas</a>.</p>
<img src="/uploads/missing.png" alt="Une affiche" width="50%">
<script>document.title = 'fait'</script>
<iframe src="https://exemple.ma"></iframe><form><input value="à saisir"></form>
<p onclick="document.title='fait'">Fin</p>`;

export default () => (
  <HtmlText html={html} width={340} ignoredStyles={['fontFamily', 'lineHeight']} />
);

/*
 * Builds the style sheet for answers that are shown as HTML pages. It first levels the browser's
 * own styles, then adds the app's font in two weights, its sizes and its colours. The order of the
 * rules matters: many have equal weight in the cascade, so the later one wins. Sizes follow the
 * gutter: one of 16 gives text of 14px on lines of 20px, with 8px between list items.
 */
import { fontSource } from '../../../device/fontSource';
import { COLORS } from '../../../theme/colors';

/**
 * The reset makes these elements inherit their font, which also takes the boldness from `strong`
 * and the size from headings. A later rule gives `strong` and `b` the weight 500; headings get
 * nothing back and look like the text around them.
 */
const ELEMENTS =
  'html,body,div,span,applet,object,iframe,h1,h2,h3,h4,h5,h6,p,blockquote,pre,a,abbr,acronym,address,big,cite,code,del,dfn,em,img,ins,kbd,q,s,samp,small,strike,strong,sub,sup,tt,var,b,u,i,center,dl,dt,dd,ol,ul,li,fieldset,form,label,legend,table,caption,tbody,tfoot,thead,tr,th,td,article,aside,canvas,details,embed,figure,figcaption,footer,header,hgroup,menu,nav,output,ruby,section,summary,time,mark,audio,video';

/** The rule for one of the app's fonts in a page of its own. */
export const generateAssetsFontCss = (family: string, file: string, weight: number) =>
  `@font-face{font-family:'${family}';font-style:normal;font-weight:${weight};src:local('${family}'),${fontSource(file)}}`;

/** Answers come as plain HTML: they are to look like the app. */
export const answerStyle = (GUTTER: number) =>
  [
    `${ELEMENTS}{margin:0;padding:0;border:0;font-size:100%;font:inherit;vertical-align:baseline}`,
    'article,aside,details,figcaption,figure,footer,header,hgroup,menu,nav,section{display:block}',
    'body{line-height:1}',
    'ol,ul{list-style:none}',
    'blockquote,q{quotes:none}',
    "blockquote:before,blockquote:after,q:before,q:after{content:'';content:none}",
    'table{border-collapse:collapse;border-spacing:0}',
    'html{box-sizing:border-box}',
    '*,*:before,*:after{box-sizing:inherit}',
    generateAssetsFontCss('UntitledSans', 'UntitledSans-Regular', 400),
    generateAssetsFontCss('UntitledSans', 'UntitledSans-Medium', 500),
    '*{-webkit-touch-callout:none;-webkit-user-select:none;user-select:none}',
    `html{font-family:UntitledSans;font-weight:400;font-size:${0.875 * GUTTER}px;line-height:${1.25 * GUTTER}px;color:${COLORS.TEXT_REGULAR};overflow-wrap:anywhere}`,
    // The reset above has taken the line height from all of them.
    'body{line-height:inherit}',
    'strong,b{font-weight:500}',
    `ul{padding-left:${1.25 * GUTTER}px;list-style:disc}`,
    `li{line-height:${1.25 * GUTTER}px;margin-bottom:${0.5 * GUTTER}px}`,
    'li:last-child{margin-bottom:0}',
    `a{color:${COLORS.SKY_DARK}}`,
  ].join('\n');

/*
 * Renders the charity project's page as HTML. In the app it shows two solutions as buttons, and a
 * click passes the button's link to the host, which has to do the navigation; outside the app a
 * line of text takes their place.
 */
import { htmlPage } from '../site/htmlPage';
import { askedSolution } from '../solution/designs/solutions';

const style = `
.solution { height: auto; padding: 0 0 10px; border-radius: 14px; overflow: hidden; background: #fff; color: #423f3d; }
.solution img { height: 170px; object-fit: cover; }
.solution small { display: block; color: #ed7100; line-height: 1; }`;

/**
 * One listener serves all buttons: closest climbs from the clicked picture or text to the element
 * with data-link. The link goes to React Native's web view where there is one, else to the parent
 * window.
 */
const script = `addEventListener('click', ({ target }) => {
  const { link } = target.closest('[data-link]')?.dataset ?? {};
  if (link) window.ReactNativeWebView ? ReactNativeWebView.postMessage(link) : parent.postMessage(link, '*');
});`;

function tile(solutionId: number) {
  const { name, style } = askedSolution(solutionId);
  return `<button class="solution" data-link="rn://decoration/SolutionDetailPage?programId=${solutionId}">
<img src="/pictures/room/${style.key}-bedroom" alt="">${name}<small>查看方案</small></button>`;
}

/** Inside the app the page offers solutions; a shared link only tells of the project. */
export const projectPage = (isInApp: boolean) =>
  htmlPage(
    '梦想小屋·Kel心公益',
    `<img src="/pictures/activity-cover/cream-bedroom/梦想小屋/给每个孩子一间温暖的房间" alt="">
<h1>“事实孤儿”房屋改造项目</h1>
<p>挑选一套方案，选择要帮助的孩子。定金由Kel心公益基金支付，设计与施工由Kelvra完成。</p>
${isInApp ? [3031, 3032].map(tile).join('') : '<p>打开「Kelvra生活」APP即可参与。</p>'}
<script>${script}</script>`,
    style,
  );

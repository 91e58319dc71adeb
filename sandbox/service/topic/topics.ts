/*
 * Holds the two sample topics. Each has either cases or articles, never both, and the handler
 * derives the topic's type from that.
 */
import { cases } from '../designCase/cases';
import { articles } from '../life/articles';

export const topics = [
  {
    id: 701,
    name: '今年最受欢迎的八套全屋设计',
    desc: '从现代简约到复古中古，每种风格各选一套业主真实入住的家。看视频、逛全景，喜欢就先收藏起来。',
    label: '年度精选,全屋设计,真实交付',
    headImage: 'picture://room/cream-living-35',
    cases: cases.slice(0, 8),
  },
  {
    id: 702,
    name: '装修前必读的避坑指南',
    desc: '动线、收纳、配色，设计师和过来人把踩过的坑一次讲清楚。',
    label: '装修攻略,收纳',
    headImage: 'picture://room/japanese-study',
    articles: articles.slice(0, 6),
  },
];

/**
 * Undefined for an unknown id, which the handler turns into a refusal.
 */
export const findTopic = (id: number) => topics.find((topic) => topic.id === id);
